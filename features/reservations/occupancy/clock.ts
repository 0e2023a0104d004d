import type { IsoDate } from '@/core/dates/dateValues';
import { padded } from '@/core/words/digits';

/** Times are counted in minutes from the midnight that begins a court's day; what lies after its end goes on beyond. */
export const DAY = 24 * 60;

/** Undefined for what names no hour. */
export function toMinutes(time: string): number | undefined {
  const [, hour, minute = ''] = /^\s*(\d{1,2})(?::(\d{1,2}))?/.exec(time) ?? [];
  return hour === undefined ? undefined : (Number(hour) % 24) * 60 + Number(minute);
}

/** How much of a court's day is over at a moment, hour by hour: the one that is running can still be had. */
export function passedMinutes(day: IsoDate, now: Date): number {
  const hour = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate(), now.getHours());
  return (hour - Date.parse(day)) / 60_000;
}

export function minutesToHhmm(minutes: number): string {
  const time = ((Math.round(minutes) % DAY) + DAY) % DAY;
  return `${padded(Math.floor(time / 60))}:${padded(time % 60)}`;
}
