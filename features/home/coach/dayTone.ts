import type { DayTone } from '@/shell/uiKit';

import type { CalendarDay } from './records';

/** A day to come has no absentees either, but nobody has attended it. */
export function toneOf({ hasSession, attendedCount, absentCount, status }: CalendarDay): DayTone {
  if (hasSession && absentCount > 0) return 'danger';
  if (status === 'upcoming' && attendedCount === 0) return 'upcoming';
  return hasSession ? 'good' : 'neutral';
}
