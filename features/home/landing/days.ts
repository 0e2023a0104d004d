import { monthKey, monthOf } from '@/core/dates/months';
import { localDigits } from '@/i18n/localDigits';
import type { Translate } from '@/i18n/translator';
import { writtenDate } from '@/i18n/writtenDate';
import type { DayChip } from '@/shell/uiKit';

import type { LandingDay } from './records';

/** What every day of a dashboard's strip shows, below the letter of its month; each dashboard adds its tone. */
export const dayChip = (t: Translate, { date, day, isToday }: LandingDay) =>
  ({
    key: date,
    weekdayLabel: t(`dashboard.month.${monthKey(monthOf(date).month)}`).slice(0, 1),
    dayLabel: String(day),
    isToday,
  }) satisfies Partial<DayChip>;

/** "THU 05 MAR" */
export const shortDate = (date: string): string =>
  localDigits(writtenDate(date, { weekday: 'short', day: '2-digit', month: 'short' })).toUpperCase();

/** The server's types of sessions are English, and it may have some that the app doesn't know. */
export const sessionTypeName = (t: Translate, type: string): string => t.code('dashboard.sessionType', type);
