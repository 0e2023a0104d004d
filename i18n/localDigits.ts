import { translator } from './translator';

const SIGNS: Readonly<Record<string, string>> = { ',': '٬', '.': '٫' };

/**
 * A finished text with the digits and separators of the user's language, where Arabic readers are to find their own.
 * They are exchanged one by one: not every phone can write a number in them.
 */
export const localDigits = (text: string): string =>
  translator.language === 'ar'
    ? text.replace(/\d+(?:[.,]\d+)*/g, (number) =>
        number.replace(/./g, (sign) => SIGNS[sign] ?? String.fromCharCode(0x0660 + Number(sign))),
      )
    : text;
