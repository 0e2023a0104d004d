import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { pickNumber, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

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

export interface CrmEvent extends RowId {
  title: string;
  description: string;
  typeId: string;
  typeName: string;
  startDate: IsoDate;
  startTime: TimeOfDay;
  endDate: IsoDate;
  /** Empty when the end is open. */
  endTime: TimeOfDay;
  location: string;
  /** 0 for no limit. */
  capacity: number;
  registeredCount: number;
  /** 0 for none. */
  fee: number;
  /** A code, which may be none of the app's. */
  status: string;
  isRegistered: boolean;
}

export interface EventRegistration extends RowId {
  eventTitle: string;
  memberName: string;
  /** A code, which may be none of the app's. */
  paymentStatus: string;
  amount: number;
  registeredAt: IsoDate;
}

/** When the last day of several ends that has no hour of its own: an end at midnight would leave it out. */
export const DAY_END: TimeOfDay = '23:59';

export const EVENT_PERIODS = ['this_month', 'this_year', 'custom'] as const;
export const PAYMENT_STATUSES = ['paid', 'pending'] as const;

/** The names that the server may have for its figures. */
export const EVENT_STATS = {
  total: ['total', 'total_events', 'count', 'all'],
  upcoming: ['upcoming', 'upcoming_events', 'by_status.upcoming'],
  registrations: ['registrations', 'total_registrations', 'registrations_count', 'attendees'],
};

export function toCrmEvent(row: unknown, position: number): CrmEvent {
  const starts = ['starts_at', 'start_datetime', 'from_datetime'];
  const ends = ['ends_at', 'end_datetime', 'to_datetime'];
  const [startDate, endDate] = [
    readDate(row, ['start_date', 'date', ...starts, 'event_date']),
    readDate(row, ['end_date', ...ends]),
  ];
  const startTime = readTime(row, ['start_time', ...starts, 'from_time']);
  const end = readTime(row, ['end_time', ...ends, 'to_time']);
  const endTime = end === DAY_END && endDate > startDate ? '' : end;
  // An event whose end is open is stored with one that doesn't come after its start, and one without times at midnight.
  const isOpen = (endDate || startDate) <= startDate && endTime <= startTime;
  const hasTimes = startTime > '00:00' || endTime > '00:00';
  return {
    ...rowId(row, ['id', 'pk', 'event_id'], position),
    title: readName(row, ['event_name', 'event_title', 'name_en']),
    description: pickString(row, ['description', 'details', 'about']),
    typeId: readRelatedId(row, ['event_type', 'event_type_id', 'type']),
    typeName: readRelatedName(row, ['event_type', 'event_type_name', 'type', 'type_name', 'category']),
    startDate,
    startTime: hasTimes ? startTime : '',
    endDate,
    endTime: isOpen || !hasTimes ? '' : endTime,
    location: pickString(row, ['location', 'venue', 'place', 'address']),
    capacity: pickNumber(row, ['capacity', 'max_attendees', 'seats', 'max_participants']),
    registeredCount: pickNumber(row, [
      'registrations_count',
      'registered_count',
      'attendees_count',
      'registrations',
    ]),
    fee: pickNumber(row, ['fee', 'price', 'ticket_price', 'amount', 'cost']),
    status: readStatus(row, ['status', 'state'], 'upcoming'),
    isRegistered: readFlag(row, ['is_registered', 'registered', 'has_registered']),
  };
}

export const toEventRegistration = (row: unknown, position: number): EventRegistration => ({
  ...rowId(row, ['id', 'pk', 'registration_id'], position),
  eventTitle: readRelatedName(row, ['event', 'event_name', 'event_title']),
  memberName: readRelatedName(row, ['member', 'member_name', 'user', 'attendee', 'participant']),
  paymentStatus: readStatus(row, ['payment_status', 'payment', 'status'], 'pending'),
  amount: pickNumber(row, ['amount', 'amount_paid', 'fee', 'price', 'total']),
  registeredAt: readDate(row, ['registered_at', 'created_at', 'date']),
});

export const CRM_EVENTS: DeskSource<CrmEvent> = {
  queryKey: ['crm-events'],
  path: '/crm/events/',
  keys: ['events', 'items', 'data'],
  toRow: toCrmEvent,
};

export const CRM_REGISTRATIONS: DeskSource<EventRegistration> = {
  queryKey: ['crm-event-registrations'],
  path: '/crm/events/registrations/',
  keys: ['registrations', 'items', 'data'],
  toRow: toEventRegistration,
};
