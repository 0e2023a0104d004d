/*
 * Turns a server's answer about one day into typed courts, shared slots, lockers, seats and
 * departures, and then fits it to the clock and to the layout of divided courts. toAvailability
 * comes first and knows nothing of the time. offeredAt takes its result with a moment and a day,
 * and gives back a copy in which the ended hours are marked. groupCourts works on the courts alone
 * and relies on the rows without an id having been dropped before.
 */
import { timeIn } from '@/core/dates/timeValues';
import { asRecord, pickArray, pickId, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { listIn, oneOf } from '@/data/shared/readers';

import { decimalOf, modeOf, withIds } from './catalogue';
import type { BookingMode } from './catalogue';

export const SLOT_STATES = ['free', 'partial', 'full', 'closed', 'taken', 'unpriced'] as const;
export type SlotState = (typeof SLOT_STATES)[number];

interface Hours {
  from: string;
  to: string;
}

export interface CourtSlot extends Hours {
  state: SlotState;
  /** How many more can book it, when the server says. */
  left: number | null;
}

export interface FacilityCourt {
  id: string;
  name: string;
  nameAr: string;
  price: string;
  /** The whole court that this one is a part of. */
  parentId: string;
  slots: CourtSlot[];
}

export interface TimeSlot extends Hours {
  remaining: number;
  /**
   * Absent until offeredAt has run; toAvailability leaves it out.
   */
  isOver?: boolean;
}

export interface LockerUnit {
  id: string;
  code: string;
  state: SlotState;
  /** To pay now: less than the full price when the period has begun. */
  price: string;
  /**
   * Falls back on the price when the server sends no full price, so the two are then equal.
   */
  fullPrice: string;
  daysLeft: number | null;
}

export interface Seat {
  id: string;
  number: string;
  state: SlotState;
}

export interface SeatMap {
  screenLabel: string;
  rows: { row: string; seats: Seat[] }[];
}

export const DEPARTURE_STATES = ['open', 'full', 'closed', 'not_open', 'past'] as const;

export interface Departure {
  id: string;
  startsOn: string;
  endsOn: string;
  remaining: number;
  state: (typeof DEPARTURE_STATES)[number];
  description: string;
  descriptionAr: string;
}

/** What a service offers on a day. */
export interface FacilityAvailability {
  mode: BookingMode;
  courts: FacilityCourt[];
  slots: TimeSlot[];
  lockers: LockerUnit[];
  seatMap: SeatMap;
  departures: Departure[];
}

const stateOf = (row: unknown) => oneOf(SLOT_STATES, row, 'state', 'free');
const hoursOf = (row: unknown): Hours => ({ from: pickString(row, ['from']), to: pickString(row, ['to']) });

function toCourtSlot(row: unknown): CourtSlot {
  const limit = pickNumberOrNull(row, ['limit']);
  // Without a limit the number left is unknown, which is null and not 0. With a limit of 4 and 5
  // booked it is 0, never -1.
  const left = limit === null ? null : Math.max(0, limit - pickNumber(row, ['booked']));
  return { ...hoursOf(row), state: stateOf(row), left };
}

const toCourt = (row: unknown): FacilityCourt => ({
  id: pickId(row, ['court_id', 'id'], ''),
  name: pickString(row, ['court_name', 'name'], '—'),
  nameAr: pickString(row, ['court_name_ar', 'name_ar']),
  price: decimalOf(row, 'price'),
  parentId: pickId(row, ['parent_id'], ''),
  slots: listIn(row, 'slots').map(toCourtSlot),
});

const toLocker = (row: unknown): LockerUnit => ({
  id: pickId(row, ['unit_id', 'id'], ''),
  code: pickString(row, ['code'], '—'),
  state: stateOf(row),
  price: decimalOf(row, 'price'),
  fullPrice: decimalOf(row, 'full_price', 'price'),
  daysLeft: pickNumberOrNull(row, ['days_left']),
});

/**
 * A seat without a number or label is counted from its place in the row, starting at 1. The place
 * is taken before withIds drops seats, so a dropped one leaves a gap in the numbers.
 */
const toSeat = (row: unknown, place: number): Seat => ({
  id: pickId(row, ['seat_id', 'id'], ''),
  number: pickString(row, ['number', 'label'], String(place + 1)),
  state: stateOf(row),
});

const toDeparture = (row: unknown): Departure => ({
  id: pickId(row, ['departure_id', 'id'], ''),
  startsOn: pickString(row, ['starts_on']),
  endsOn: pickString(row, ['ends_on']),
  remaining: pickNumber(row, ['remaining']),
  state: oneOf(DEPARTURE_STATES, row, 'state', 'open'),
  description: pickString(row, ['description']),
  descriptionAr: pickString(row, ['description_ar']),
});

export function toAvailability(answer: unknown): FacilityAvailability {
  const seatMap = asRecord(answer)?.seat_map;
  return {
    mode: modeOf(answer),
    courts: withIds(listIn(answer, 'courts').map(toCourt)),
    slots: listIn(answer, 'slots').map((row) => ({
      ...hoursOf(row),
      remaining: pickNumber(row, ['remaining']),
    })),
    lockers: withIds(listIn(answer, 'lockers').map(toLocker)),
    seatMap: {
      screenLabel: pickString(seatMap, ['screen_label']),
      rows: pickArray(seatMap, ['rows']).map((row, place) => ({
        row: pickString(row, ['row'], String(place + 1)),
        seats: withIds(listIn(row, 'seats').map(toSeat)),
      })),
    },
    departures: withIds(listIn(answer, 'departures').map(toDeparture)),
  };
}

/** What is on offer at a moment: nobody can have an hour that has ended, whatever the club says. */
export function offeredAt(now: Date, date: string, offer: FacilityAvailability): FacilityAvailability {
  // The text has no time zone, so it is read in the device's own. On 2026-03-05 at 10:00, an hour
  // from 09:00 to 10:00 is over, as the end counts. For 23:00 to 00:00 the first comparison fails,
  // so it isn't over on that day.
  const isOver = ({ from, to }: Hours) =>
    // One that goes past midnight ends on the next day.
    timeIn(to) > timeIn(from) && new Date(`${date}T${timeIn(to)}`) <= now;
  // The offer itself stays as it was, so it can be asked again with a later moment. A court's slot
  // loses its own state to 'closed', while a shared one keeps its remaining number and only gets
  // the mark.
  return {
    ...offer,
    courts: offer.courts.map((court) => ({
      ...court,
      slots: court.slots.map((slot) => (isOver(slot) ? { ...slot, state: 'closed' } : slot)),
    })),
    slots: offer.slots.map((slot) => ({ ...slot, isOver: isOver(slot) })),
  };
}

/**
 * A court that isn't divided is a whole with no parts.
 */
export interface CourtGroup {
  whole: FacilityCourt;
  parts: FacilityCourt[];
}

/** A divided court with its parts, in the place of whichever comes first. */
export function groupCourts(courts: readonly FacilityCourt[]): CourtGroup[] {
  // A Map keeps the order in which keys were first set, and that gives each group its place. With
  // A1 (a part of A), B and A, the first step already makes the group of A, so the result is A
  // with A1, then B.
  const groups = new Map<string, CourtGroup>();
  const groupOf = (whole: FacilityCourt) => {
    const group = groups.get(whole.id) ?? { whole, parts: [] };
    groups.set(whole.id, group);
    return group;
  };
  for (const court of courts) {
    // No court here has an empty id, so an empty parentId finds nothing. A part whose whole isn't
    // in the list stands as a group of its own.
    const whole = courts.find(({ id }) => id === court.parentId);
    if (whole) groupOf(whole).parts.push(court);
    else groupOf(court);
  }
  return [...groups.values()];
}
