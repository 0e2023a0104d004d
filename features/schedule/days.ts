import type { Period } from '@/core/dates/timeValues';
import { addDays } from '@/core/dates/weeks';

import type { ScheduleGroup, UserSchedule } from './records';

const countEntries = (days: readonly ScheduleGroup[]) =>
  days.reduce((sum, { entries }) => sum + entries.length, 0);

/** The part of a schedule that lies within so many days. Without a start there is no end to go by, so all of it does. */
export function daysWithin({ startDate, days }: UserSchedule, range: number) {
  const endDate = addDays(startDate, range);
  const shown = days.filter(({ date }) => !endDate || date <= endDate);
  const entries = countEntries(shown);
  return { endDate, shown, entries, beyond: countEntries(days) - entries };
}

/** "5:30 pm" as the hour and what stands below it; other texts stay whole. */
export function hourOf(startTime: string): { hour: string; period?: Period } {
  const [, hour, half] = /^(\S+)\s+(am|pm)$/i.exec(startTime) ?? [];
  return hour && half ? { hour, period: half.toUpperCase() as Period } : { hour: startTime };
}
