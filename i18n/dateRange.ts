import { unbroken } from './dateFormat';
import { writtenDate } from './writtenDate';

/** The day, the month and the year; none of what begins with no date. */
function partsOf(date: string): [day: string, month: string, year: string] | undefined {
  const [, year, day] = /^(\d{4})-\d\d?-(\d\d?)/.exec(date) ?? [];
  return year && day ? [String(Number(day)), writtenDate(date, { month: 'short' }), year] : undefined;
}

/** "3–5 Mar 2026", "28 Feb – 2 Mar 2026", or "28 Dec 2026 – 3 Jan 2027". */
export function dateRange(start: string, end: string): string {
  const from = partsOf(start);
  const to = partsOf(end);
  if (!from) return '';
  if (!to || from.join() === to.join()) return unbroken(from.join(' '));
  const [day, month, year] = from;
  const isOneYear = year === to[2];
  if (isOneYear && month === to[1]) return unbroken(`${day}–${to.join(' ')}`);
  return unbroken(`${(isOneYear ? [day, month] : from).join(' ')} – ${to.join(' ')}`);
}
