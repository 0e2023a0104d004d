import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { pickNumber, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import type { IconName } from '@/shell/uiKit';

import { knownCode } from '../desk/codes';
import {
  readDate,
  readFlag,
  readName,
  readRelatedId,
  readRelatedName,
  readStatus,
  readTime,
} from '../desk/readers';
import type { DeskSource } from '../desk/useDeskList';

/** A place that members can book. */
export interface Facility extends RowId {
  name: string;
  /** A code, which may be none of the app's. */
  type: string;
  sportId: string;
  sportName: string;
  branchName: string;
  location: string;
  /** 0 when it isn't known. */
  capacity: number;
  /** 0 when it costs nothing. */
  hourlyRate: number;
  available: boolean;
}

export interface FacilityBooking extends RowId {
  facilityName: string;
  memberName: string;
  sportName: string;
  date: IsoDate;
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  /** A code, which may be none of the app's. */
  status: string;
  amount: number;
  checkedIn: boolean;
}

export interface FacilitySlot {
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  available: boolean;
  price: number;
}

export const FACILITY_TYPES = ['pitch', 'court', 'pool', 'gym', 'hall'] as const;
export const BOOKING_STATUSES = ['pending', 'confirmed', 'cancelled'] as const;

const ICONS: Readonly<Record<(typeof FACILITY_TYPES)[number], IconName>> = {
  pitch: 'sports_soccer',
  court: 'sports_tennis',
  pool: 'pool',
  gym: 'fitness_center',
  hall: 'meeting_room',
};
export function facilityIcon(type: string): IconName {
  const known = knownCode(FACILITY_TYPES, type);
  return known ? ICONS[known] : 'stadium';
}

export const canCheckIn = ({ noId, status, checkedIn }: FacilityBooking): boolean =>
  !noId && status !== 'cancelled' && !checkedIn;

/** The names that the server may have for its figures. */
export const FACILITY_STATS = {
  total: ['total', 'total_facilities', 'count', 'all'],
  available: ['available', 'available_facilities', 'active'],
  bookings: ['bookings', 'total_bookings', 'bookings_today'],
};
export const BOOKING_STATS = {
  total: ['total', 'total_bookings', 'count', 'all'],
  pending: ['pending', 'pending_bookings', 'by_status.pending'],
  confirmed: ['confirmed', 'confirmed_bookings', 'by_status.confirmed'],
};

export const toFacility = (row: unknown, position: number): Facility => ({
  ...rowId(row, ['id', 'pk', 'facility_id'], position),
  name: readName(row, ['facility_name', 'name_en']),
  type: readStatus(row, ['type', 'facility_type', 'category'], 'court'),
  sportId: readRelatedId(row, ['sport', 'sport_id']),
  sportName: readRelatedName(row, ['sport', 'sport_name']),
  branchName: readRelatedName(row, ['branch', 'branch_name']),
  location: pickString(row, ['location', 'address', 'place']),
  capacity: pickNumber(row, ['capacity', 'max_capacity', 'seats']),
  hourlyRate: pickNumber(row, ['hourly_rate', 'rate', 'price_per_hour', 'price', 'member_price']),
  available: readFlag(row, ['is_available', 'available', 'active', 'is_active'], true),
});

export const toFacilityBooking = (row: unknown, position: number): FacilityBooking => ({
  ...rowId(row, ['id', 'pk', 'booking_id'], position),
  facilityName: readRelatedName(row, ['facility', 'facility_name', 'court', 'venue']),
  memberName: readRelatedName(row, ['member', 'member_name', 'user', 'booked_by']),
  sportName: readRelatedName(row, ['sport', 'sport_name']),
  date: readDate(row, ['date', 'booking_date', 'start_date', 'starts_at']),
  startTime: readTime(row, ['start_time', 'starts_at', 'from_time']),
  endTime: readTime(row, ['end_time', 'ends_at', 'to_time']),
  status: readStatus(row, ['status', 'state'], 'pending'),
  amount: pickNumber(row, ['amount', 'total', 'price', 'total_amount']),
  checkedIn: readFlag(row, ['checked_in', 'is_checked_in', 'check_in']),
});

export const toFacilitySlot = (row: unknown): FacilitySlot => ({
  startTime: readTime(row, ['start_time', 'from', 'start', 'starts_at']),
  endTime: readTime(row, ['end_time', 'to', 'end', 'ends_at']),
  available: readFlag(row, ['is_available', 'available', 'is_free'], true),
  price: pickNumber(row, ['price', 'rate', 'amount']),
});

export const CRM_FACILITIES: DeskSource<Facility> = {
  queryKey: ['crm-facilities'],
  path: '/crm/facilities/',
  keys: ['facilities', 'items', 'data'],
  toRow: toFacility,
};

export const CRM_BOOKINGS: DeskSource<FacilityBooking> = {
  queryKey: ['crm-bookings'],
  path: '/crm/bookings/',
  keys: ['bookings', 'items', 'data'],
  toRow: toFacilityBooking,
};
