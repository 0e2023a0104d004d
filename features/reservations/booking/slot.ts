import type { IsoDate } from '@/core/dates/dateValues';
import { addDays } from '@/core/dates/weeks';
import type { Court } from '@/data/courts/records';

import { bookingsOf, lengthOf, startIn } from '../occupancy/bookings';
import { DAY, toMinutes } from '../occupancy/clock';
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
  /** Reservations beside this one, and how many there may be in all. */
  taken: number;
  capacity: number;
  gap?: Pick<FreeGap, 'startMin' | 'endMin'>;
}

export const slotOfHour = (
  court: Court,
  date: IsoDate,
  { startMin, taken }: CourtHour,
): ReservationContext => ({
  court,
  date,
  startMin,
  taken,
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
  taken: Number.isFinite(gap.capacity) ? gap.capacity - gap.minLeft : 0,
  capacity: gap.capacity,
  gap,
});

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
  const gap = freeGaps(court, others, date).find(
    ({ startMin, endMin }) => startMin <= start && start < endMin,
  );
  if (!gap) return undefined;
  const [next] = freeGaps(court, others, addDays(date, 1));
  const goesOn = isAroundTheClock(window) && gap.endMin === window.end && next?.startMin === 0;
  const freeUntil = goesOn ? DAY + next.endMin : gap.endMin;
  return slotOfGap(court, date, { ...gap, endMin: Math.max(freeUntil, start + lengthOf(stored)) }, start);
}
