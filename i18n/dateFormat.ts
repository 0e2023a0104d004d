import { westernDigits } from '@/core/words/digits';

import { translator } from './translator';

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
  return westernDigits(format.format(moment));
}
