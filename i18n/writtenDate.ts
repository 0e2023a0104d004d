import { parseIsoDate } from '@/core/dates/dateValues';

import { formatted } from './dateFormat';

/** The calendar day that a date or a timestamp names, wherever the device is. What is neither stays as it is. */
export function writtenDate(date: string, parts: Intl.DateTimeFormatOptions): string {
  const [, written = ''] = /^([\d-]+)(?:[T ]\d\d:.*)?$/.exec(date) ?? [];
  // Some write "2026-3-5".
  const day = written.replace(/-(?=\d(-|$))/g, '-0');
  return parseIsoDate(day) ? formatted(new Date(`${day}T00:00:00Z`), { ...parts, timeZone: 'UTC' }) : date;
}

/** "5 Mar 2026" */
export const longDate = (date: string): string =>
  writtenDate(date, { day: 'numeric', month: 'short', year: 'numeric' });
