/** Arabic keyboards type digits of their own, which no number is read from. */
export const westernDigits = (text: string): string =>
  text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x0660))
    .replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x06f0));

/** The digits of a typed text. */
export const typedDigits = (text: string, most: number): string =>
  westernDigits(text)
    .replace(/[^0-9]/g, '')
    .slice(0, most);

export const padded = (value: number, length = 2): string => String(value).padStart(length, '0');

const GROUPED = /^\d{1,3}(,\d{3})+(\.\d*)?$/;

/**
 * What a field for a number holds after a change: digits and at most one point. The comma of "68,5" is a point, those
 * of a pasted "1,234.5" are none. A text that is no number changes nothing.
 */
export function typedNumber(text: string, before = ''): string {
  const figures = westernDigits(text)
    .replaceAll('٫', '.')
    .replace(/[^\d.,]/g, '');
  const number = GROUPED.test(figures) ? figures.replaceAll(',', '') : figures.replace(',', '.');
  return /^\d*\.?\d*$/.test(number) ? number : before;
}

/** A number that may lie below zero. */
export const typedSigned = (text: string, before = ''): string =>
  (/^[^\d]*[-−]/.test(westernDigits(text)) ? '-' : '') + typedNumber(text, before.replace('-', ''));

/** A count, a year, an identity number: what stands behind a point would change it tenfold. */
export const typedWhole = (text: string, before = ''): string =>
  typedNumber(text, before).replace(/\..*/, '');

/** A zero or a word reaches nobody, and the longest number in the world has 15 digits. */
export const isPhoneNumber = (text: string): boolean =>
  /[1-9]/.test(westernDigits(text)) && typedDigits(text, 16).length < 16;

/** Whether a text is none yet, but may become a phone number with the next keys: no mistake, then. */
export const isPhoneBegun = (text: string): boolean => /^[\s+(0]*$/.test(westernDigits(text));

/** Numbers that are copied from a list of contacts bring unseen marks of direction along. */
export const typedPhone = (text: string): string =>
  westernDigits(text).replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');
