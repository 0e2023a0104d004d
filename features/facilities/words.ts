import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';
import type { IconName } from '@/shell/uiKit';

import type { BookedUnit } from './records/basket';
import type { BookingMode } from './records/catalogue';

/** An amount of money. Nought is a price, nothing is none. */
export function money(amount: string, t: Translate): string {
  const value = parseFloat(amount.replace(/,(?=\d{3})/g, ''));
  return Number.isNaN(value) ? '—' : t('facilities.price', { amount: value.toFixed(2) });
}

/** Which court, locker or seat, and when; of a trip a receipt names its day as the unit. */
export const unitAndDay = ({ unit, onDate }: BookedUnit): string =>
  inOneLine([longDate(unit), longDate(onDate)]);

export const modeIcon: Record<BookingMode, IconName> = {
  court: 'sports_tennis',
  slot: 'schedule',
  locker: 'lock',
  seat: 'event_seat',
  date: 'luggage',
};
