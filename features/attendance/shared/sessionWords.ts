import { isoWeekday, parseIsoDate } from '@/core/dates/dateValues';
import { MONTH_KEYS, WEEKDAY_KEYS } from '@/core/dates/months';
import { formatSpan } from '@/core/dates/timeValues';
import type { TeamSession } from '@/data/attendance/records/sessions';
import type { Translate } from '@/i18n/translator';

/** "Sun", "5" and "JAN"; what is no date stands in the day's place. */
export function dayWords(iso: string, t: Translate) {
  const date = parseIsoDate(iso);
  const month = MONTH_KEYS[date?.month ?? -1];
  const weekday = WEEKDAY_KEYS[isoWeekday(iso) ?? -1];
  if (!date || !month || !weekday) return { weekday: '', day: iso, month: '' };
  return {
    weekday: t(`dates.weekdaysShort.${weekday}`),
    day: String(date.day),
    month: t(`dashboard.month.${month}`).toUpperCase(),
  };
}

/** The server's types are English, and it may have some that the app doesn't know. */
export const typeName = (type: string, t: Translate): string => t.code('teams.sessionType', type);

export const hoursOf = ({ startTime, endTime }: TeamSession): string => formatSpan(startTime || '—', endTime);
