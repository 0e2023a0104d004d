import type { IsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';

import type { Reservation } from '../records';
import { bookedIntervals } from './bookings';
import type { Bookings } from './bookings';
import { courtWindow, isClosed } from './courtWindow';
import { slotCapacity } from './freeGaps';

/** An hour of a court's day. */
export interface CourtHour {
  hourMin: number;
  /** When a reservation of this hour begins: with the court, in its first hour. */
  startMin: number;
  reservations: Reservation[];
  taken: number;
  left: number;
}

/** An hour that is partly taken is taken. */
export function courtHours(court: Court, bookings: Bookings, date: IsoDate): CourtHour[] {
  const open = courtWindow(court, date);
  if (isClosed(open)) return [];
  const capacity = slotCapacity(court);
  const booked = bookedIntervals(court, bookings, date);
  const first = Math.floor(open.start / 60);
  return Array.from({ length: Math.ceil(open.end / 60) - first }, (_, index) => {
    const hourMin = (first + index) * 60;
    const reservations = booked
      .filter(({ start, end }) => start < hourMin + 60 && hourMin < end)
      .map(({ reservation }) => reservation);
    const taken = Math.min(capacity, reservations.length);
    const startMin = Math.max(hourMin, open.start);
    return { hourMin, startMin, reservations, taken, left: capacity - taken };
  });
}

/** The places that are left in a day. Where any number may come, an hour counts once. */
export const openingsOf = (hours: readonly CourtHour[]): number =>
  hours.reduce((sum, { left }) => sum + (Number.isFinite(left) ? left : 1), 0);

/** The places of a day, an hour each. Courts that take any number have none to count. */
export interface DayLoad {
  booked: number;
  capacity: number;
  free: number;
  /** In whole per cent. */
  pct: number;
}

export function dayLoad(courts: readonly Court[], bookings: Bookings, date: IsoDate): DayLoad {
  const hours = courts
    .filter((court) => Number.isFinite(slotCapacity(court)))
    .flatMap((court) => courtHours(court, bookings, date));
  const booked = hours.reduce((sum, { taken }) => sum + taken, 0);
  const free = hours.reduce((sum, { left }) => sum + left, 0);
  const capacity = booked + free;
  return { booked, capacity, free, pct: capacity && Math.round((booked / capacity) * 100) };
}
