/*
 * Turns a timestamp into a rounded-down age: whole minutes, hours and days are worked out first,
 * then the checks climb from the smallest unit.
 */
import { readTimestamp } from './dateValues';

const MINUTE = 60_000;

export interface Age {
  unit: 'now' | 'minutes' | 'hours' | 'days' | 'weeks' | 'months';
  count: number;
}

/** How long ago something was, in the largest unit that fits; null when nobody knows. */
export function ageOf(moment: string, now: number): Age | null {
  const time = readTimestamp(moment.trim());
  if (!time) return null;
  const minutes = Math.floor((now - time.getTime()) / MINUTE);
  const [hours, days] = [Math.floor(minutes / 60), Math.floor(minutes / 60 / 24)];
  // A moment still to come gives negative minutes and also reads as now.
  if (minutes < 1) return { unit: 'now', count: 0 };
  if (hours < 1) return { unit: 'minutes', count: minutes };
  if (days < 1) return { unit: 'hours', count: hours };
  if (days < 7) return { unit: 'days', count: days };
  // 29 days give 4 weeks, 30 give 1 month.
  return days < 30
    ? { unit: 'weeks', count: Math.floor(days / 7) }
    : { unit: 'months', count: Math.floor(days / 30) };
}
