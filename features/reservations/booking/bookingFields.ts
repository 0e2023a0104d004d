import type { NamedOption } from '@/data/shared/options';

import { lengthOf } from '../occupancy/bookings';
import { minutesToHhmm } from '../occupancy/clock';
import type { Reservation, ReservationInput } from '../records';
import type { ReservationContext } from './slot';

/** Whom a new reservation is for. */
export type BookFor = 'coach' | 'self' | 'member';

type Gap = NonNullable<ReservationContext['gap']>;

export interface BookingFields {
  /** None before the form has been opened. */
  slot?: ReservationContext;
  /** In minutes of the court's day. */
  startMin: number;
  endMin: number;
  /** How long it is after another start, however short the last one had to be: an hour, or what was stored. */
  usualLength: number;
  /** The coach or the member. */
  person: NamedOption | null;
  teamId: string;
  type: string;
  reason: string;
}

const STEP = 15;
const USUAL_LENGTH = 60;

export const DURATIONS = [0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4];

/** A reservation of some length, cut where the free stretch ends. */
export const spanFrom = (startMin: number, gap: ReservationContext['gap'], length = USUAL_LENGTH) => ({
  startMin,
  endMin: Math.min(startMin + length, gap?.endMin ?? Infinity),
});

export const NO_BOOKING: BookingFields = {
  startMin: 0,
  endMin: 0,
  usualLength: USUAL_LENGTH,
  person: null,
  teamId: '',
  type: '',
  reason: '',
};

export const newFields = (slot: ReservationContext, bookFor: BookFor): BookingFields => ({
  ...NO_BOOKING,
  slot,
  ...spanFrom(slot.startMin, slot.gap),
  type: bookFor === 'self' ? 'Friendly' : 'Training',
});

export const fieldsOf = (slot: ReservationContext, stored: Reservation): BookingFields => ({
  ...NO_BOOKING,
  slot,
  ...spanFrom(slot.startMin, slot.gap, lengthOf(stored)),
  usualLength: lengthOf(stored),
  teamId: stored.teamId,
  type: stored.type,
  reason: stored.reason,
});

const every = (step: number, from: number, to: number) =>
  Array.from({ length: Math.max(0, Math.floor((to - from) / step) + 1) }, (_, index) => from + index * step);

const inOrder = (times: number[]) => [...new Set(times)].sort((one, other) => one - other);

/** Each quarter of an hour of the court's day that leaves one to book, and the time that the form was opened with. */
export const startTimes = ({ startMin, endMin }: Gap, own: number, closing = endMin): number[] =>
  inOrder([own, ...every(STEP, Math.ceil(startMin / STEP) * STEP, Math.min(endMin, closing) - STEP)]);

/** Quarters of an hour from the start on, and the end of the free stretch. */
export const endTimes = ({ endMin }: Gap, startMin: number): number[] =>
  inOrder([endMin, ...every(STEP, startMin + STEP, endMin)]);

export const toInput = (
  { date }: ReservationContext,
  { startMin, endMin, teamId, type, reason }: BookingFields,
): Omit<ReservationInput, 'courtId'> => ({
  date,
  fromHour: minutesToHhmm(startMin),
  durationHours: (endMin - startMin) / 60,
  teamId,
  // One that was stored without a type stays without.
  reservationType: type || undefined,
  reservationReason: reason.trim(),
});
