import { toIsoDate } from './dateValues';
import type { IsoDate } from './dateValues';

export const YEARS_PER_PAGE = 12;

/** The page of years that a year lies on: always the same twelve, however one got there. */
export function yearPage(year: number): number[] {
  const first = Math.floor(year / YEARS_PER_PAGE) * YEARS_PER_PAGE;
  return Array.from({ length: YEARS_PER_PAGE }, (_, index) => first + index);
}

/** Whether any day of a year lies within the bounds. */
export function isYearWithin(year: number, min: IsoDate = '', max: IsoDate = ''): boolean {
  const newYear = toIsoDate(year, 0, 1);
  const lastDay = toIsoDate(year, 11, 31);
  const first = min > newYear ? min : newYear;
  const last = max && max < lastDay ? max : lastDay;
  return first <= last;
}
