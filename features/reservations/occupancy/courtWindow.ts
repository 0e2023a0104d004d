import { isoWeekday } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';

import { DAY, toMinutes } from './clock';

export interface CourtWindow {
  start: number;
  /** Not after the start on a day when the court stays closed, beyond the day when it closes after midnight. */
  end: number;
}

type Hours = Pick<Court, 'openingTime' | 'closingTime' | 'dayOverrides'>;

/** When a court is open on a day. One without hours counts as open from 8 to 22. */
export function courtWindow(court: Hours, date: IsoDate): CourtWindow {
  const fromMonday = ((isoWeekday(date) ?? NaN) + 6) % 7;
  const own = court.dayOverrides.find(({ dayOfWeek }) => dayOfWeek === fromMonday);
  const start = toMinutes(own?.from || court.openingTime) ?? 8 * 60;
  const end = toMinutes(own?.to || court.closingTime) ?? 22 * 60;
  // From midnight to midnight is all day; from any other hour to itself is never.
  return end > start || (end === start && start > 0) ? { start, end } : { start, end: end + DAY };
}

export const isClosed = ({ start, end }: CourtWindow): boolean => end <= start;

export const isAroundTheClock = ({ start, end }: CourtWindow): boolean => end - start >= DAY;
