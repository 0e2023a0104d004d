import {
  from12Hour,
  HOURS_12,
  MINUTES_QUARTER,
  parseTime,
  PERIODS,
  snapToQuarter,
  to12Hour,
} from '@/core/dates/timeValues';
import type { Period, Time12, TimeOfDay } from '@/core/dates/timeValues';
import { padded } from '@/core/words/digits';

/** What a picker offers: every quarter hour, or exactly the allowed times. */
export interface TimeChoice {
  allows: (time: Time12) => boolean;
  hours: (period: Period) => number[];
  minutes: (hour: number, period: Period) => number[];
  periods: Period[];
}

const QUARTERS = Array.from(
  { length: 96 },
  (_, quarter) => `${padded(Math.floor(quarter / 4))}:${padded((quarter % 4) * 15)}`,
);

/** What is left of the allowed times for something that must follow another. */
export const timesAfter = (start: TimeOfDay, allowedTimes: readonly TimeOfDay[] = QUARTERS): TimeOfDay[] =>
  allowedTimes.filter((time) => time > start);

/** For what has happened by now. The minute in which it was asked for stays among them while time goes on. */
export const timesUntil = (now: TimeOfDay, asked = now): TimeOfDay[] => [
  ...QUARTERS.filter((time) => time < now),
  asked,
];

export function timeChoice(allowedTimes?: readonly TimeOfDay[]): TimeChoice {
  const allows = (time: Time12) => !allowedTimes || allowedTimes.includes(from12Hour(time));
  const named = (allowedTimes ?? []).flatMap((time) => parseTime(time)?.minutes ?? []);
  const offered = [...new Set([...MINUTES_QUARTER, ...named])].sort((one, other) => one - other);

  const minutes = (hour: number, period: Period) =>
    offered.filter((minute) => allows({ hour, minute, period }));
  const hours = (period: Period) => HOURS_12.filter((hour) => minutes(hour, period).length > 0);
  return { allows, minutes, hours, periods: PERIODS.filter((period) => hours(period).length > 0) };
}

/** What a tap selects: the time itself, else the next best in its hour, else in its half of the day. */
export function nearestAllowed(time: Time12, choice: TimeChoice): Time12 {
  if (choice.allows(time)) return time;
  const { period } = time;
  const [hour = time.hour] = choice.minutes(time.hour, period).length ? [time.hour] : choice.hours(period);
  const [minute = time.minute] = choice.minutes(hour, period);
  return { hour, minute, period };
}

export function currentQuarter(): Time12 {
  const now = new Date();
  const time = snapToQuarter(`${padded(now.getHours())}:${padded(now.getMinutes())}`);
  return to12Hour(time) ?? { hour: 12, minute: 0, period: 'AM' };
}

/** Where the picker opens: at its value, else at this hour, else at the first time that is allowed. */
export function startTime(value: string, allowedTimes?: readonly TimeOfDay[]): Time12 {
  const stored = allowedTimes?.includes(value) ? value : snapToQuarter(value);
  const start = to12Hour(stored) ?? currentQuarter();
  if (!allowedTimes || allowedTimes.includes(from12Hour(start))) return start;
  const [earliest = ''] = [...allowedTimes].sort();
  return to12Hour(earliest) ?? start;
}
