import type { IsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';

import { bookedIntervals } from './bookings';
import type { Bookings } from './bookings';
import { courtWindow } from './courtWindow';

/** How many reservations may run side by side. */
export const slotCapacity = ({ maxPerSlot }: Pick<Court, 'maxPerSlot'>): number =>
  maxPerSlot === 0 ? Infinity : Math.max(1, maxPerSlot);

/** Whether there are places to count. */
export const isShared = (capacity: number): boolean => capacity > 1 && Number.isFinite(capacity);

/** An unbroken stretch in which a court has a place left. */
export interface FreeGap {
  startMin: number;
  endMin: number;
  /** Where it is fullest. */
  minLeft: number;
  capacity: number;
}

/** Of a day that is partly over, what can still be had when so much of it has passed. */
export function freeGaps(court: Court, bookings: Bookings, date: IsoDate, passed = -Infinity): FreeGap[] {
  const capacity = slotCapacity(court);
  const open = courtWindow(court, date);
  const taken = bookedIntervals(court, bookings, date);
  const edges = [open, ...taken].flatMap(({ start, end }) => [start, end]);
  const times = [...new Set(edges.map((time) => Math.max(time, passed)))].sort((one, other) => one - other);
  const gaps: FreeGap[] = [];
  for (const [index, endMin] of times.entries()) {
    const startMin = times[index - 1] ?? endMin;
    const minLeft = capacity - taken.filter(({ start, end }) => start <= startMin && startMin < end).length;
    if (startMin === endMin || minLeft <= 0) continue;
    const last = gaps.at(-1);
    if (last?.endMin === startMin) {
      last.endMin = endMin;
      last.minLeft = Math.min(last.minLeft, minLeft);
    } else {
      gaps.push({ startMin, endMin, minLeft, capacity });
    }
  }
  return gaps;
}
