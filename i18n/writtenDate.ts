import { parseIsoDate } from '@/core/dates/dateValues';

import { locale } from './locale';

/** The calendar day that a date or a timestamp names, wherever the device is. What is neither stays as it is. */
export function writtenDate(date: string, parts: Intl.DateTimeFormatOptions): string {
  const [, day = ''] = /^([\d-]+)(?:[T ]\d\d:.*)?$/.exec(date) ?? [];
  return parseIsoDate(day) ? formatter(parts).format(new Date(`${day}T00:00:00Z`)) : date;
}

/** "5 Mar 2026" */
export const longDate = (date: string): string =>
  writtenDate(date, { day: 'numeric', month: 'short', year: 'numeric' });

const formatters = new Map<string, Intl.DateTimeFormat>();

/** Building one takes longer than using it a hundred times. */
function formatter(parts: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = locale() + JSON.stringify(parts);
  const made = formatters.get(key) ?? new Intl.DateTimeFormat(locale(), { ...parts, timeZone: 'UTC' });
  formatters.set(key, made);
  return made;
}
