import { parseIsoDate, shiftMonth, todayIso } from './dateValues';

export interface MonthOfYear {
  /** 1 to 12. */
  month: number;
  year: number;
}

/** Ends of the keys of month names: "dates.months." for full ones, "dashboard.month." for short ones. */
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

export { MONTH_ABBR as MONTH_KEYS };

/** The key of a month counted from 1. */
export const monthKey = (month: number) => MONTH_ABBR[month - 1] ?? 'jan';

/** Ends of the keys of weekday names, Sunday first: "dates.weekdays." for initials, "dates.weekdaysShort." for short ones. */
export const WEEKDAY_KEYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

/** The month of a day; the present one for what is no date. */
export function monthOf(date: string): MonthOfYear {
  const [year = 0, month = 0] = (parseIsoDate(date) ? date : todayIso()).split('-').map(Number);
  return { month, year };
}

/** Months from 1, unlike `shiftMonth`. */
export function stepMonth(month: number, year: number, delta: number): MonthOfYear {
  const stepped = shiftMonth(year, month - 1, delta);
  return { month: stepped.month + 1, year: stepped.year };
}
