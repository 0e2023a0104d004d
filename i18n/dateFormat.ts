import { westernDigits } from '@/core/words/digits';

import { translator } from './translator';

/** No line ends within a date; behind its weekday one may. */
export const unbroken = (date: string): string =>
  date.replace(/(\d) /g, '$1\u00A0').replace(/ (\d{4})/g, '\u00A0$1');

const made = new Map<string, Intl.DateTimeFormat>();

/**
 * A moment as the user's language writes it, with the digits of all other figures: iPhones leave the wish for those
 * aside. Building a format takes longer than using it a hundred times.
 */
export function formatted(moment: Date, parts: Intl.DateTimeFormatOptions): string {
  const locale = translator.language === 'ar' ? 'ar-EG' : 'en-GB';
  const key = locale + JSON.stringify(parts);
  const format = made.get(key) ?? new Intl.DateTimeFormat(locale, parts);
  made.set(key, format);
  // Newer devices shorten September to four letters, and all other months to three.
  return unbroken(westernDigits(format.format(moment)).replace(/\bSept\b/, 'Sep'));
}
