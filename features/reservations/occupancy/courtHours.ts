import type { IsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';
import type { Reservation } from '@/data/reservations/records';

import { bookedIntervals } from './bookings';
import type { Bookings } from './bookings';
import { minutesToHhmm } from './clock';
import { courtWindow, isClosed } from './courtWindow';
import { slotCapacity } from './freeGaps';

/** An hour of a court's day. */
export interface CourtHour {
  /** Tells it apart: a court may be open at the same hour twice. */
  key: number;
  /** "HH:00" */
  hour: string;
  /** When a reservation of this hour begins: with the court, in its first hour. */
  startTime: string;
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
    const start = (first + index) * 60;
    const reservations = booked
      .filter((interval) => interval.start < start + 60 && start < interval.end)
      .map(({ reservation }) => reservation);
    const taken = Math.min(capacity, reservations.length);
    return {
      key: start,
      hour: minutesToHhmm(start),
      startTime: minutesToHhmm(Math.max(start, open.start)),
      reservations,
      taken,
      left: capacity - taken,
    };
  });
}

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
