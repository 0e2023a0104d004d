/*
 * Describes a court as the app holds it and as it is sent, and turns a server row into the former.
 * toCourt accepts several spellings of the same thing, such as a branch given as a number or as a
 * record, and fills gaps with fixed values. Clock times lose their seconds on the way in, and
 * amounts remain texts.
 */
import {
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickNumberOrNull,
  pickString,
} from '@/core/server/readers';
import { pickClock } from '@/data/shared/readers';
import { entryId, mentionedId, namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A weekday on which a court keeps other hours. */
export interface DayOverride {
  /** 0 for Monday. */
  dayOfWeek: number;
  from: string;
  to: string;
}

export interface Court extends RowId {
  name: string;
  nameAr: string;
  sports: string[];
  /**
   * Not parallel to sports: an entry with only a name adds a name but no id, so the two must not
   * be matched by position.
   */
  sportIds: string[];
  branch: string;
  branchId: string;
  hallOrStadium: string;
  hallOrStadiumId: string;
  classificationIds: string[];
  openingTime: string;
  closingTime: string;
  dayOverrides: DayOverride[];
  /** Reservations that may run side by side; 0 for any number. */
  maxPerSlot: number;
  /**
   * Null when the row gives no number.
   */
  capacity: number | null;
  memberPrice: string;
  nonMemberPrice: string;
  indoorOutdoor: string;
  location: string;
  slotDurationHours: string;
}

/**
 * The optional fields carry meaning by being absent: a change leaves them alone, while an empty
 * text, null or an empty list clears them.
 */
export interface CourtInput {
  name: string;
  nameAr?: string;
  branchId: string;
  sportIds: readonly string[];
  /** With seconds. */
  availableFrom: string;
  availableTo: string;
  maxReservationsPerSlot: number;
  capacity?: number | null;
  memberPrice?: string;
  nonMemberPrice?: string;
  indoorOutdoor?: string;
  location?: string;
  slotDurationHours?: string;
  dayOverrides?: readonly DayOverride[];
}

/**
 * The position goes to rowId; callers with a single court pass 0. Opening hours count only with a
 * weekday and both times: a missing weekday reads as -1 and is filtered out, whereas 0 is Monday
 * and stays. A missing limit per slot becomes 1, because 0 would mean no limit.
 */
export function toCourt(row: unknown, position: number): Court {
  const sports = pickArray(row, ['sport']);
  const classifications = pickArray(row, ['team_classification']);
  return {
    ...rowId(row, ['id'], position),
    name: pickString(row, ['name'], '—'),
    nameAr: pickString(row, ['name_ar']),
    sports: namesOf(sports),
    sportIds: idsOf(sports),
    branch: pickNamed(row, ['branch']),
    branchId: mentionedId(row, 'branch'),
    hallOrStadium: pickNamed(row, ['hall_or_stadium']),
    hallOrStadiumId: mentionedId(row, 'hall_or_stadium'),
    classificationIds: idsOf(classifications),
    openingTime: pickClock(row, ['available_from']),
    closingTime: pickClock(row, ['available_to']),
    dayOverrides: pickArray(row, ['opening_hours'])
      .map((day) => ({
        dayOfWeek: pickNumber(day, ['day_of_week'], -1),
        from: pickClock(day, ['available_from']),
        to: pickClock(day, ['available_to']),
      }))
      .filter(({ dayOfWeek, from, to }) => dayOfWeek >= 0 && from && to),
    maxPerSlot: pickNumber(row, ['max_reservations_per_slot'], 1),
    capacity: pickNumberOrNull(row, ['capacity']),
    memberPrice: decimalOf(row, 'member_price'),
    nonMemberPrice: decimalOf(row, 'non_member_price'),
    indoorOutdoor: pickString(row, ['indoor_outdoor']),
    location: pickString(row, ['location']),
    slotDurationHours: decimalOf(row, 'slot_duration_hours'),
  };
}

/**
 * An entry without an id turns into an empty list, which flatMap removes: [{ id: 2 }, { name:
 * 'Old' }, 3] gives '2' and '3'.
 */
const idsOf = (list: readonly unknown[]) => list.flatMap((entry) => entryId(entry) ?? []);

/** Amounts are texts, so that they come back as they were written. */
const decimalOf = (row: unknown, key: string) => pickId(row, [key], '');
