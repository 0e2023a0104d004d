import type { IsoDate } from '@/core/dates/dateValues';
import { addDays } from '@/core/dates/weeks';
import type { Court } from '@/data/courts/records';

import { bookingsOf, lengthOf, startIn } from '../occupancy/bookings';
import type { Bookings } from '../occupancy/bookings';
import { DAY, toMinutes } from '../occupancy/clock';
import { courtHours } from '../occupancy/courtHours';
import type { CourtHour } from '../occupancy/courtHours';
import { courtWindow, isAroundTheClock } from '../occupancy/courtWindow';
import { freeGaps, slotCapacity } from '../occupancy/freeGaps';
import type { FreeGap } from '../occupancy/freeGaps';
import type { Reservation } from '../records';

/** Where a reservation may go: an hour, or any part of a free stretch. */
export interface ReservationContext {
  court: Court;
  date: IsoDate;
  startMin: number;
  /** How many reservations there may be at once. */
  capacity: number;
  gap?: Pick<FreeGap, 'startMin' | 'endMin'>;
}

export const slotOfHour = (court: Court, date: IsoDate, { startMin }: CourtHour): ReservationContext => ({
  court,
  date,
  startMin,
  capacity: slotCapacity(court),
});

export const slotOfGap = (
  court: Court,
  date: IsoDate,
  gap: FreeGap,
  startMin = gap.startMin,
): ReservationContext => ({
  court,
  date,
  startMin,
  capacity: gap.capacity,
  gap,
});

/** How many others are there. Asked of the bookings as they are now: an answer that got lost may have added one. */
export function takenIn(
  { court, date, startMin, capacity, gap }: ReservationContext,
  others: Bookings,
): number {
  if (!gap) return courtHours(court, others, date).find((hour) => hour.startMin === startMin)?.taken ?? 0;
  const now = gapAt(startMin, court, others, date, gap.startMin);
  return now ? capacity - now.minLeft : capacity;
}

const gapAt = (time: number, ...place: Parameters<typeof freeGaps>) =>
  freeGaps(...place).find(({ startMin, endMin }) => startMin <= time && time < endMin);

/**
 * Where a reservation may move: the free stretch around it, as if it weren't there, and what it takes up already. None
 * when its court is closed then.
 */
export function slotAround(
  court: Court,
  reservations: readonly Reservation[],
  stored: Reservation,
): ReservationContext | undefined {
  const { id, date, startTime } = stored;
  const others = bookingsOf(reservations.filter((other) => other.id !== id));
  const window = courtWindow(court, date);
  const start = startIn(window, toMinutes(startTime) ?? -1);
  const gap = gapAt(start, court, others, date);
  if (!gap) return undefined;
  const [next] = freeGaps(court, others, addDays(date, 1));
  const goesOn = isAroundTheClock(window) && gap.endMin === window.end && next?.startMin === 0;
  const freeUntil = goesOn ? DAY + next.endMin : gap.endMin;
  return slotOfGap(court, date, { ...gap, endMin: Math.max(freeUntil, start + lengthOf(stored)) }, start);
}
