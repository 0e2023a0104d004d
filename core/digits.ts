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
