import { asRecord, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import { pickClock, pickDay } from '@/data/shared/readers';
import { mentionedId, mentionedPerson, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const RESERVATION_TYPES = [
  'Training',
  'Match',
  'Recovery',
  'Friendly',
  'Fitness',
  'Tactical',
  'Championship',
  'Event',
  'Camp',
] as const;

export interface Reservation extends RowId {
  courtId: string;
  courtName: string;
  date: string;
  startTime: string;
  endTime: string;
  durationHours: number;
  coachId: string;
  coach: string;
  teamId: string;
  team: string;
  userId: string;
  user: string;
  userRole: string;
  /** One of `RESERVATION_TYPES`, or empty. */
  type: string;
  reason: string;
  status: string;
  addToTeamCalendar: boolean;
}

export interface ReservationInput {
  courtId: string;
  date: string;
  /** With or without seconds. */
  fromHour: string;
  durationHours: number;
  coachId?: string;
  teamId?: string;
  userId?: string;
  reservationType?: string;
  reservationReason?: string;
  addToTeamCalendar?: boolean;
}

/** What is absent stays as it is. */
export type ReservationUpdate = Partial<ReservationInput>;

export function toReservation(row: unknown, position: number): Reservation {
  const record = asRecord(row);
  return {
    ...rowId(row, ['id'], position),
    courtId: mentionedId(row, 'court'),
    courtName: pickNamed(row, ['court']),
    date: pickDay(row, ['date']),
    startTime: pickClock(row, ['from_hour']),
    endTime: pickClock(row, ['to_hour']),
    durationHours: pickNumber(row, ['duration_hours']),
    coachId: mentionedId(row, 'coach'),
    coach: mentionedPerson(record?.coach),
    teamId: mentionedId(row, 'team'),
    team: pickNamed(row, ['team']),
    userId: mentionedId(row, 'user'),
    user: mentionedPerson(record?.user),
    userRole: pickString(record?.user, ['role']),
    type: pickString(row, ['reservation_type']),
    reason: pickString(row, ['reservation_reason']),
    status: pickString(row, ['status']),
    addToTeamCalendar: record?.add_to_team_calendar === true,
  };
}

/** Whether it takes up one of the court's places. */
export function isBlocking({ status }: Reservation): boolean {
  return status.toLowerCase() !== 'cancelled';
}
