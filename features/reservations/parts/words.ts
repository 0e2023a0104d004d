import type { IsoDate } from '@/core/dates/dateValues';
import { formatSpan, formatSpan12, formatTime12 } from '@/core/dates/timeValues';
import { addDays } from '@/core/dates/weeks';
import type { Court } from '@/data/courts/records';
import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { writtenDate } from '@/i18n/writtenDate';

import { DAY, minutesToHhmm } from '../occupancy/clock';
import { courtWindow, isAroundTheClock, isClosed } from '../occupancy/courtWindow';
import type { CourtWindow } from '../occupancy/courtWindow';

export const clockText = (minutes: number): string => formatTime12(minutesToHhmm(minutes));

/** "8AM", or "8:30AM" for what begins within the hour. */
export const hourText = (minutes: number): string => clockText(minutes).replace(/:00|\s/g, '');

export const rangeText = (start: number, end: number): string =>
  formatSpan12(minutesToHhmm(start), minutesToHhmm(end));

/** "1h 30m" */
export function spanLabel(length: number, t: Translate): string {
  const total = Math.max(0, Math.round(length));
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  const words = [
    hours > 0 && t('reservations.hoursShort', { hours }),
    (minutes > 0 || hours === 0) && t('reservations.minutesShort', { minutes }),
  ];
  return words.filter(Boolean).join(' ');
}

/** When a court is open. */
export function windowText(window: CourtWindow, t: Translate, write = formatSpan12): string {
  if (isClosed(window)) return t('planner.closedAllDay');
  if (isAroundTheClock(window)) return t('planner.twentyFourHours');
  return write(minutesToHhmm(window.start), minutesToHhmm(window.end));
}

/** When a court is open on most days, as the club keeps it: "08:00 – 22:00". */
export const usualHours = (court: Court, t: Translate): string =>
  windowText(courtWindow({ ...court, dayOverrides: [] }, ''), t, formatSpan);

/** The same where there is little room: "08:00–22:00". */
export const usualHoursShort = (court: Court, t: Translate): string =>
  usualHours(court, t).replace(' – ', '–');

/** "Sun, 2 Jun" */
export const dayText = (date: string): string =>
  writtenDate(date, { weekday: 'short', day: 'numeric', month: 'short' });

/** The day on which a time of a court's day really is: its hours after midnight are the next day's. */
export const dateAt = (day: IsoDate, minutes: number): IsoDate => addDays(day, Math.floor(minutes / DAY));

/** "Sun, 2 Jun · 1:00 AM" */
export const momentText = (day: IsoDate, minutes: number): string =>
  inOneLine([dayText(dateAt(day, minutes)), clockText(minutes)]);

/** "2 Jun – 8 Jun" */
export const weekRangeLabel = (days: readonly string[]): string =>
  [days[0], days.at(-1)]
    .map((date = '') => writtenDate(date, { day: 'numeric', month: 'short' }))
    .join(' – ');

/** The server's types are English, and it may have some that the app doesn't know. */
export const typeName = (type: string, t: Translate): string => t.code('reservations.type', type);

/** "30 minutes", "1.5 hours" */
export const durationLabel = (hours: number, t: Translate): string =>
  hours === 0.5 ? t('reservations.halfHour') : t('reservations.hours', { count: hours });

/** What a member pays, "EGP 120.00". A reservation of another length hears how long that is for. */
export function priceText({ memberPrice, slotDurationHours }: Court, t: Translate, length?: number): string {
  const price = { price: memberPrice };
  const hours = Number(slotDurationHours) || 1;
  if (length === undefined || length === hours * 60) return t('reservations.price', price);
  if (hours === 1) return t('reservations.pricePerHour', price);
  return t('reservations.priceFor', { ...price, length: durationLabel(hours, t) });
}
