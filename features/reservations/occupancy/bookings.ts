import type { IsoDate } from '@/core/dates/dateValues';
import { addDays } from '@/core/dates/weeks';
import type { Court } from '@/data/courts/records';

import { isBlocking } from '../records';
import type { Reservation } from '../records';
import { DAY, toMinutes } from './clock';
import { courtWindow, isAroundTheClock } from './courtWindow';
import type { CourtWindow } from './courtWindow';

/** The reservations that take up a place, by court and day: made once, and asked for every court of a week. */
export type Bookings = ReadonlyMap<string, readonly Reservation[]>;

const keyOf = (courtId: string, date: IsoDate) => `${courtId}|${date}`;

export function bookingsOf(reservations: readonly Reservation[]): Bookings {
  const bookings = new Map<string, Reservation[]>();
  for (const reservation of reservations.filter(isBlocking)) {
    const key = keyOf(reservation.courtId, reservation.date);
    const known = bookings.get(key);
    if (known) known.push(reservation);
    else bookings.set(key, [reservation]);
  }
  return bookings;
}

interface BookedInterval {
  start: number;
  end: number;
  reservation: Reservation;
}

/**
 * When a court is taken on a day, as far as it is open. Nights belong to two days: a court that never closes is still
 * taken by what began the evening before, and one that closes late may be taken by what is booked for the next day.
 */
export function bookedIntervals(court: Court, bookings: Bookings, date: IsoDate): BookedInterval[] {
  const open = courtWindow(court, date);
  return [-1, 0, 1].flatMap((days) => {
    const day = addDays(date, days);
    const window = courtWindow(court, day);
    return (bookings.get(keyOf(court.id, day)) ?? []).flatMap((reservation) => {
      const span = spanOf(reservation, window);
      const start = Math.max(open.start, span.start + days * DAY);
      const end = Math.min(open.end, span.end + days * DAY);
      return start < end ? { start, end, reservation } : [];
    });
  });
}

/** In minutes. */
export function lengthOf({ startTime, endTime, durationHours }: Reservation): number {
  const start = toMinutes(startTime) ?? 0;
  const end = toMinutes(endTime);
  if (end === undefined) return Math.max(15, Math.round((durationHours || 1) * 60));
  return end > start ? end - start : end - start + DAY;
}

const NEVER = { start: 0, end: 0 };

/** When a reservation takes place, counted from its own day and within that day's opening hours. */
function spanOf(reservation: Reservation, window: CourtWindow) {
  const time = toMinutes(reservation.startTime);
  if (time === undefined) return NEVER;
  const start = startIn(window, time);
  const end = start + lengthOf(reservation);
  return { start, end: isAroundTheClock(window) ? end : Math.min(end, window.end) };
}

/** The hours after midnight belong to the evening before, when the court is open until then. */
export const startIn = ({ start, end }: CourtWindow, time: number): number =>
  time < start && time + DAY < end ? time + DAY : time;
