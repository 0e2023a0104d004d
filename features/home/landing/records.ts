import { asRecord, pickNumber, pickString } from '@/core/server/readers';
import { parsePercent } from '@/core/words/numbers';
import { isSet } from '@/data/shared/readers';

/** A day of a landing page's calendar. */
export interface LandingDay {
  /** "YYYY-MM-DD" */
  date: string;
  /** Of the month. */
  day: number;
  /** The server's word; "upcoming" is the one that the dashboards tell apart. */
  status: string;
  isToday: boolean;
}

export const toLandingDay = (row: unknown): LandingDay => ({
  date: pickString(row, ['date']),
  day: pickNumber(asRecord(row), ['day']),
  status: pickString(row, ['status'], 'none'),
  isToday: isSet(row, 'is_today'),
});

/** Landing pages write percentages as 85 or "85%"; null where the period has none. */
export const pickPercent = (row: unknown, key: string): number | null => parsePercent(asRecord(row)?.[key]);
