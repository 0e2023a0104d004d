import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, unwrap } from '@/core/server/readers';
import { toCourt } from '@/data/courts/records';
import type { Court } from '@/data/courts/records';
import { listIn } from '@/data/shared/readers';
import { queryString } from '@/data/shared/queryString';

import { toReservation } from './records';
import type { Reservation, ReservationInput, ReservationUpdate } from './records';

const RESERVATIONS = '/stakeholders_dashboard/court-reservations/';

export interface ReservationFilters {
  courtId?: string;
  branchId?: string;
  date?: string;
  startDate?: string;
  endDate?: string;
  userId?: string;
}

export async function getReservations(filters: ReservationFilters = {}): Promise<Reservation[]> {
  const query = queryString({
    court_id: filters.courtId,
    branch_id: filters.branchId,
    date: filters.date,
    start_date: filters.startDate,
    end_date: filters.endDate,
    user_id: filters.userId,
  });
  const keys = ['reservations', 'court_reservations', 'results', 'data', 'items'];
  return extractList(await apiClient(RESERVATIONS + query), keys).map(toReservation);
}

export interface ReservationCalendarFilters extends Omit<ReservationFilters, 'date'> {
  teamId?: string;
  coachId?: string;
}

/** The reservations court by court. */
export async function getReservationsCalendar(
  filters: ReservationCalendarFilters = {},
): Promise<{ court: Court; reservations: Reservation[] }[]> {
  const query = queryString({
    branch_id: filters.branchId,
    court_id: filters.courtId,
    start_date: filters.startDate,
    end_date: filters.endDate,
    team_id: filters.teamId,
    coach_id: filters.coachId,
    user_id: filters.userId,
  });
  const answer = await apiClient(`/stakeholders_dashboard/court-reservations-calendar/${query}`);
  return extractList(answer, ['courts', 'results', 'data', 'items']).map((row, position) => ({
    court: toCourt(row, position),
    reservations: listIn(row, 'reservations').map(toReservation),
  }));
}

export async function createReservation(input: ReservationInput): Promise<Reservation> {
  const body = JSON.stringify({
    ...reservationFields(input),
    reservation_type: input.reservationType || undefined,
    reservation_reason: input.reservationReason || undefined,
    add_to_team_calendar: input.addToTeamCalendar || undefined,
  });
  return toReservation(unwrap(await apiClient(RESERVATIONS, { method: 'POST', addsRecord: true, body })), 0);
}

export async function updateReservation(id: string, input: ReservationUpdate): Promise<Reservation> {
  const body = JSON.stringify(reservationFields(input));
  const answer = await apiClient(path`/stakeholders_dashboard/court-reservations/${id}/`, {
    method: 'PATCH',
    body,
  });
  return toReservation(unwrap(answer), 0);
}

export async function deleteReservation(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/court-reservations/${id}/`, { method: 'DELETE' });
}

const numberedId = (id: string | undefined) => Number(id) || undefined;

const reservationFields = (input: ReservationUpdate) => ({
  court: numberedId(input.courtId),
  date: input.date,
  from_hour: input.fromHour?.length === 5 ? `${input.fromHour}:00` : input.fromHour,
  duration_hours: input.durationHours,
  coach: numberedId(input.coachId),
  team: numberedId(input.teamId),
  user: numberedId(input.userId),
  reservation_type: input.reservationType,
  reservation_reason: input.reservationReason,
  add_to_team_calendar: input.addToTeamCalendar,
});
