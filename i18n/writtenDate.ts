import { parseIsoDate } from '@/core/dates/dateValues';

import { locale } from './locale';

/** The calendar day that a date names, wherever the device is. What is no date stays as it is. */
export function writtenDate(date: string, parts: Intl.DateTimeFormatOptions): string {
  if (!parseIsoDate(date)) return date;
  return new Date(`${date}T00:00:00Z`).toLocaleDateString(locale(), { ...parts, timeZone: 'UTC' });
}
