import { translator } from '@/i18n/translator';

import { daysInMonth as daysInMonthFromZero, shiftMonth } from './dateValues';

/** Ends of the keys of month names: "dashboard.month." for short ones, "dates.months." for full ones. */
export const MONTH_ABBR = [
  'jan',
  'feb',
  'mar',
  'apr',
  'may',
  'jun',
  'jul',
  'aug',
  'sep',
  'oct',
  'nov',
  'dec',
] as const;

/** Dashboards count months from 1 and name the month first. */
export const daysInMonth = (month: number, year: number): number => daysInMonthFromZero(year, month - 1);

export function stepMonth(month: number, year: number, delta: number): { month: number; year: number } {
  const stepped = shiftMonth(year, month - 1, delta);
  return { month: stepped.month + 1, year: stepped.year };
}

const english = new Intl.NumberFormat('en-US');
const arabic = new Intl.NumberFormat('ar-EG');

/** The nearest whole number in groups of three; "+ 0" keeps a rounded −0.4 from reading "−0". */
export const groupedNumber = (value: number): string =>
  (translator.language === 'ar' ? arabic : english).format(Math.round(value) + 0);

export function parsePercent(value: unknown): number | null {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return null;
  const read = Number(value.replace('%', ''));
  return Number.isFinite(read) ? read : null;
}
