import type { Translate } from '@/i18n/translator';
import { translator } from '@/i18n/translator';
import type { IconName } from '@/ui/base/Icon';

import type { BookingMode } from './records/catalogue';

/** A name in the user's language, or in the only one that there is. */
export const localised = (name: string, nameAr: string): string =>
  (translator.language === 'ar' && nameAr) || name || nameAr;

/** An amount of money. Nought is a price, nothing is none. */
export function money(amount: string | number | null, t: Translate): string {
  const value = parseFloat(String(amount ?? '').replace(/,(?=\d{3})/g, ''));
  return Number.isNaN(value) ? '—' : t('facilities.price', { amount: value.toFixed(2) });
}

export const hhmm = (time: string): string => time.slice(0, 5);

/** From left to right in both languages, also in the middle of a sentence. */
export const hoursText = (from: string, to: string): string => `\u2066${hhmm(from)} – ${hhmm(to)}\u2069`;

export const modeIcon: Record<BookingMode, IconName> = {
  court: 'sports_tennis',
  slot: 'schedule',
  locker: 'lock',
  seat: 'event_seat',
  date: 'luggage',
};
