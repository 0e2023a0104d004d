import { padded, typedDigits } from '../words/digits';

/** A local calendar date as "YYYY-MM-DD"; "" is no date. Valid dates compare in order as plain texts. */
export type IsoDate = string;

export interface CalendarDay {
  year: number;
  /** 0 (January) to 11. */
  month: number;
  day: number;
}

/** The club's records begin here: no filter reaches further back. */
export const DATA_START_YEAR = 2026;
export const DATA_START_ISO: IsoDate = '2026-01-01';

/** What is typed of a date, with its hyphens. */
export function maskDate(text: string): IsoDate {
  const digits = typedDigits(text, 8);
  return [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].filter(Boolean).join('-');
}

export function maskCardExpiry(text: string): string {
  const digits = typedDigits(text, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
}

/** Of a month from 0 to 11, as `Date` has it. */
export const toIsoDate = (year: number, month: number, day: number): IsoDate =>
  `${padded(year, 4)}-${padded(month + 1)}-${padded(day)}`;

/** The day of a moment, by the clock here. */
export const localDay = (moment: Date): IsoDate =>
  toIsoDate(moment.getFullYear(), moment.getMonth(), moment.getDate());

export const todayIso = (): IsoDate => localDay(new Date());

/** Whether a day begins with this moment: at midnight, or at one where the clocks go forward at midnight. */
export const beginsDay = (moment: Date): boolean =>
  moment.getTime() === new Date(moment.getFullYear(), moment.getMonth(), moment.getDate()).getTime();

export function filterYears(): string[] {
  const last = Math.max(new Date().getFullYear() + 2, DATA_START_YEAR);
  return Array.from({ length: last - DATA_START_YEAR + 1 }, (_, index) => String(DATA_START_YEAR + index));
}

/** Of a month from 1 to 12. */
export function daysInMonth(month: number, year: number): number {
  if (month === 2) return (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0 ? 29 : 28;
  return [4, 6, 9, 11].includes(month) ? 30 : 31;
}

export function parseIsoDate(text: string): CalendarDay | null {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) return null;
  const [year = 0, month = 0, day = 0] = text.split('-').map(Number);
  if (month < 1 || month > 12 || day < 1 || day > daysInMonth(month, year)) return null;
  return { year, month: month - 1, day };
}

export const isValidIsoDate = (text: string): boolean => parseIsoDate(text) !== null;

/** 0 for Sunday to 6 for Saturday. */
export function isoWeekday(text: string): number | null {
  return parseIsoDate(text) && new Date(`${text}T00:00:00Z`).getUTCDay();
}

/** Months from 0 to 11; `stepMonth` counts them from 1. */
export function shiftMonth(year: number, month: number, delta: number): { year: number; month: number } {
  const total = year * 12 + month + delta;
  const shifted = Math.floor(total / 12);
  return { year: shifted, month: total - shifted * 12 };
}

export const isIsoWithin = (date: IsoDate, min?: IsoDate, max?: IsoDate): boolean =>
  !(min && date < min) && !(max && date > max);

const TIMESTAMP =
  /^(\d{4}-\d{2}-\d{2})(?:[T ](\d{2}:\d{2})(:\d{2})?(?:\.\d+)?\s*(Z|[+-]\d{2}(?::?\d{2})?)?)?$/i;

/** Engines disagree about every form but one, so the server's timestamps are brought to that one first. */
export function readTimestamp(text: string): Date | null {
  const [, day = '', time = '00:00', seconds = ':00', zone = ''] = TIMESTAMP.exec(text) ?? [];
  if (!isValidIsoDate(day)) return null;
  const offset = /^[+-]/.test(zone)
    ? `${zone.slice(0, 3)}:${zone.slice(3).replace(':', '') || '00'}`
    : zone.toUpperCase();
  const date = new Date(`${day}T${time}${seconds}${offset}`);
  return Number.isNaN(date.getTime()) ? null : date;
}
