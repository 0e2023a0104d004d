/** Arabic keyboards type digits of their own, which no number is read from. */
export const westernDigits = (text: string): string =>
  text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x0660))
    .replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x06f0));

/** The number of a card or a member as it is sent: in the digits that others search for, unless it's still the stored one. */
export const codeSent = (text: string, stored?: string): string =>
  text === stored ? text : westernDigits(text).trim();

/** The digits of a typed text. */
export const typedDigits = (text: string, most: number): string =>
  westernDigits(text)
    .replace(/[^0-9]/g, '')
    .slice(0, most);

export const padded = (value: number, length = 2): string => String(value).padStart(length, '0');

/**
 * Begins figures that run from the right, up to "\u2069". Safari heeds the first mark only where there is a letter or an
 * older mark: the second one closes nothing.
 */
export const FROM_RIGHT = '\u2067\u202C';

/** Which numbers a field takes: counts, amounts, or amounts that may lie below zero. */
export type Figures = 'whole' | 'decimal' | 'signed';

// A noughth group is none: "0,125" is an eighth.
const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(\.|$)/;
const UNSEEN = /[\s\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/**
 * The plain number that a whole text means, as it is sent: "1,500" is 1500, and "٦٨٫٥" is 68.5. Undefined where it
 * means none, or not one of these: what was typed must never become another number, as "1.75 m" would in centimetres.
 */
export function plainNumber(text: string, figures: Figures): string | undefined {
  const number = westernDigits(text)
    .trim()
    .replace(UNSEEN, '')
    .replace(/[،٬]/g, ',')
    .replace('٫', '.')
    .replace('−', '-');
  const plain = GROUPED.test(number.replace('-', '')) ? number.replaceAll(',', '') : number.replace(',', '.');
  const [, sign = '', whole = '', part = ''] = /^(-?)(\d*)\.?(\d*)$/.exec(plain) ?? [];
  if (!whole && !part) return text.trim() ? undefined : '';
  if (sign && figures !== 'signed') return undefined;
  // A count, a year, an identity number: no noughts are lost in front of it.
  if (figures === 'whole') return /[^0]/.test(part) ? undefined : whole;
  return `${sign}${whole || '0'}${part && `.${part}`}`;
}

/** A zero or a word reaches nobody, and the longest number in the world has 15 digits. */
export const isPhoneNumber = (text: string): boolean =>
  /[1-9]/.test(westernDigits(text)) && typedDigits(text, 16).length < 16;

/** Whether a text is none yet, but may become a phone number with the next keys: no mistake, then. */
export const isPhoneBegun = (text: string): boolean => /^[\s+(0]*$/.test(westernDigits(text));

/** Numbers that are copied from a list of contacts bring unseen marks of direction along. */
export const typedPhone = (text: string): string =>
  westernDigits(text).replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');
