import { isRTLLanguage, translator } from '@/i18n/translator';

import { FROM_RIGHT, padded, typedDigits } from '../words/digits';

/** A time of day as "HH:MM" on the 24-hour clock; "" is no time. */
export type TimeOfDay = string;
export type Period = 'AM' | 'PM';

export interface TimeParts {
  hours: number;
  minutes: number;
}

export interface Time12 {
  hour: number;
  minute: number;
  period: Period;
}

export const HOURS_12 = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
export const MINUTES_QUARTER = [0, 15, 30, 45];
export const PERIODS: Period[] = ['AM', 'PM'];

const LAST_QUARTER = 23 * 60 + 45;

/** What is typed of a time, with its colon, and held within the day. */
export function maskTime(text: string): TimeOfDay {
  const typed = typedDigits(text, 4);
  const digits = Number(typed[0]) > 2 ? `0${typed}`.slice(0, 4) : typed;
  const hours = digits.length > 1 && Number(digits.slice(0, 2)) > 23 ? '23' : digits.slice(0, 2);
  if (digits.length <= 2) return hours;
  return `${hours}:${Math.min(Number(digits[2]), 5)}${digits.slice(3)}`;
}

export function parseTime(text: string): TimeParts | null {
  if (!/^\d{2}:\d{2}$/.test(text)) return null;
  const hours = Number(text.slice(0, 2));
  const minutes = Number(text.slice(3));
  return hours > 23 || minutes > 59 ? null : { hours, minutes };
}

/** Since midnight; NaN for what is no time. */
export function minutesOf(text: string): number {
  const { hours = NaN, minutes = NaN } = parseTime(text) ?? {};
  return hours * 60 + minutes;
}

export const isValidTime = (text: string): boolean => parseTime(text) !== null;

/** The time in what a server writes, also behind a day: "9:5", "18:30:00", "6:30 PM" and a day's end at "24:00" are times. */
export function timeIn(text: string): TimeOfDay {
  const [, hours = '', minutes = ''] =
    /(?:^|[T ])(\d{1,2})(?::(\d{1,2})|$| ?[ap]\.?m)/i.exec(text.trim()) ?? [];
  const half = /([ap])\.?m/i.exec(text)?.[1]?.toLowerCase();
  const hour = half ? (Number(hours) % 12) + (half === 'p' ? 12 : 0) : Number(hours);
  const time = `${padded(hour)}:${padded(Number(minutes))}`.replace('24:00', '00:00');
  return hours && isValidTime(time) ? time : '';
}

export function to12Hour(text: string): Time12 | null {
  const time = parseTime(text);
  if (!time) return null;
  return { hour: time.hours % 12 || 12, minute: time.minutes, period: time.hours < 12 ? 'AM' : 'PM' };
}

export const from12Hour = ({ hour, minute, period }: Time12): TimeOfDay =>
  `${padded((hour % 12) + (period === 'PM' ? 12 : 0))}:${padded(minute)}`;

export const periodText = (period: Period): string => translator.t(period === 'AM' ? 'time.am' : 'time.pm');

/** "6:30 PM", which no end of a line takes apart. */
export function formatTime12(text: string): string {
  const time = to12Hour(text);
  return time ? `${time.hour}:${padded(time.minute)}\u00A0${periodText(time.period)}` : text;
}

/** "6:30 PM – 8:00 PM", as far as the times are known. */
export const formatSpan12 = (start: string, end: string): string =>
  [start, end].filter(Boolean).map(formatTime12).join(' – ');

/** "18:30", as the club keeps its hours; what is no time stays as it is. */
export const formatTime = (text: string): string => timeIn(text) || text;

/** "18:30 – 20:00", as far as the times are known. */
export function formatSpan(start: string, end: string): string {
  const span = [start, end].filter(Boolean).map(formatTime).join(' – ');
  // Without a letter that says so, an Arabic span would begin at the left.
  return start && end && isRTLLanguage(translator.language) ? `${FROM_RIGHT}${span}\u2069` : span;
}

/** The nearest quarter hour of the same day: just before midnight that is 23:45, since 00:00 would be a day back. */
export function snapToQuarter(text: string): TimeOfDay {
  if (!isValidTime(text)) return text;
  const minutes = Math.min(Math.round(minutesOf(text) / 15) * 15, LAST_QUARTER);
  return `${padded(Math.floor(minutes / 60))}:${padded(minutes % 60)}`;
}
