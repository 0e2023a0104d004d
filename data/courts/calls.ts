/*
 * Lists, looks up, creates, changes and deletes courts. Reads turn their filters into a query and
 * accept the list under several keys. Both writes build their bodies from mainFields and
 * optionalFields, but treat empty values differently: creation drops them, a change sends them.
 * Answers about whole courts go through toCourt, so callers see the same record after a read and
 * after a write.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString, unwrap } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';

import { toCourt } from './records';
import type { Court, CourtInput } from './records';

const DASHBOARD = '/stakeholders_dashboard';
const COURT_KEYS = ['courts', 'results', 'data', 'items'];

export interface CourtFilters {
  branchId?: string;
  sportId?: string;
  availableFrom?: string;
  availableTo?: string;
  search?: string;
}

/**
 * The signal is passed on to the request, so a caller can abandon a search that has been
 * overtaken.
 */
export async function getCourts(filters: CourtFilters = {}, signal?: AbortSignal): Promise<Court[]> {
  const query = queryString({
    branch_id: filters.branchId,
    sport_id: filters.sportId,
    available_from: filters.availableFrom,
    available_to: filters.availableTo,
    search: filters.search,
  });
  return extractList(await apiClient(`${DASHBOARD}/courts/${query}`, { signal }), COURT_KEYS).map(toCourt);
}

export interface CourtLookupFilters {
  sportId?: string;
  teamId?: string;
  coachId?: string;
}

/**
 * Gives only ids and names, for choosing a court, where getCourts gives the full records.
 */
export async function getCourtsLookup(filters: CourtLookupFilters = {}): Promise<NamedOption[]> {
  const { sportId, teamId, coachId } = filters;
  const query = queryString({ sport_id: sportId, team_id: teamId, coach_id: coachId });
  const rows = extractList(await apiClient(`${DASHBOARD}/courts-lookup/${query}`), COURT_KEYS);
  return toOptions(rows, ['id'], (row) => pickString(row, ['name']));
}

export async function createCourt(input: CourtInput): Promise<Court> {
  // Null, empty texts and empty lists are left out of a new court. Zero passes, so a capacity of 0
  // is still sent. Undefined values pass as well, but JSON.stringify drops them.
  const given = Object.entries(optionalFields(input)).filter(
    ([, value]) => value !== null && value !== '' && !(value instanceof Array && value.length === 0),
  );
  const body = JSON.stringify({ ...mainFields(input), ...Object.fromEntries(given) });
  return toCourt(
    unwrap(await apiClient(`${DASHBOARD}/courts/`, { method: 'POST', addsRecord: true, body })),
    0,
  );
}

/** Changes what the input has; empty texts and lists clear what is stored. */
export async function updateCourt(id: string, input: Partial<CourtInput>): Promise<Court> {
  // Fields missing from the input are undefined here and vanish in JSON.stringify, so they stay
  // untouched on the server. Null, '' and [] do survive: { capacity: null } sends exactly that.
  const body = JSON.stringify({ ...mainFields(input), ...optionalFields(input) });
  const answer = await apiClient(path`/stakeholders_dashboard/courts/${id}/`, { method: 'PATCH', body });
  return toCourt(unwrap(answer), 0);
}

export async function deleteCourt(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/courts/${id}/`, { method: 'DELETE' });
}

/**
 * Ids are texts in the app and numbers in the request. An absent branch must stay undefined,
 * because Number(undefined) is NaN, which JSON would write as null.
 */
const mainFields = (input: Partial<CourtInput>) => ({
  name: input.name,
  branch: input.branchId === undefined ? undefined : Number(input.branchId),
  sport: input.sportIds?.map(Number),
  available_from: input.availableFrom,
  available_to: input.availableTo,
  max_reservations_per_slot: input.maxReservationsPerSlot,
});

/**
 * Keeps absent fields undefined and does no filtering of its own; createCourt filters the result,
 * updateCourt sends it as it is.
 */
const optionalFields = (input: Partial<CourtInput>) => ({
  name_ar: input.nameAr,
  capacity: input.capacity,
  member_price: input.memberPrice,
  non_member_price: input.nonMemberPrice,
  indoor_outdoor: input.indoorOutdoor,
  location: input.location,
  slot_duration_hours: input.slotDurationHours,
  opening_hours: input.dayOverrides?.map(({ dayOfWeek, from, to }) => ({
    day_of_week: dayOfWeek,
    available_from: from,
    available_to: to,
  })),
});
