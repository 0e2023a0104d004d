/*
 * Reads and writes the club's sports, turning what the server answers into the app's records on
 * the way. Reads take the answer out of its wrapping before a reader from the records gets it; the
 * list leaves its paging to `readWholeList`. Creating and updating send the same form. An update
 * or a deletion gives nothing back, so its caller has to read again to see the outcome.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, pickArray, unwrap } from '@/core/server/readers';
import { appendGiven, appendPicture } from '@/data/shared/forms';
import { readWholeList } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import type { QueryParams } from '@/data/shared/queryString';

import { toSport, toSportsSummary, toSportTeam } from './records';
import type { Sport, SportInput, SportsSummary, SportTeam } from './records';

const DASHBOARD = '/stakeholders_dashboard';

export function getSportsList(filters: QueryParams = {}): Promise<Sport[]> {
  return readWholeList(`${DASHBOARD}/sports-list/`, filters, {
    keys: ['sports', 'data', 'items'],
    toRow: toSport,
    lists: 'repeated',
  });
}

export async function getSportsSummary(): Promise<SportsSummary> {
  return toSportsSummary(unwrap(await apiClient(`${DASHBOARD}/sports-summary/`)));
}

/**
 * The id goes in the query rather than in the path. `map` also hands over the index, from which a
 * team without an id gets its place.
 */
export async function getSportDetails(id: string): Promise<SportTeam[]> {
  const answer = await apiClient(`${DASHBOARD}/sports-details/${queryString({ id })}`);
  return pickArray(unwrap(answer), ['teams_list', 'teams', 'data', 'items']).map(toSportTeam);
}

export async function createSport(input: SportInput): Promise<Sport> {
  const answer = await apiClient(`${DASHBOARD}/sports-create/`, {
    method: 'POST',
    addsRecord: true,
    body: sportForm(input),
  });
  // Used when the answer holds no record. The names are the server's, as `toSport` looks for
  // `is_competitive`; the result then has no id of its own and is marked `noId`.
  const { name, type, isCompetitive } = input;
  return toSport(asRecord(unwrap(answer)) ?? { name, type, is_competitive: isCompetitive }, 0);
}

export async function updateSport(id: string, input: SportInput): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/sports/${id}/`, { method: 'PUT', body: sportForm(input) });
}

export async function deleteSport(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/sports/${id}/`, { method: 'DELETE' });
}

/**
 * A form holds text, so `isCompetitive` goes as 'true' or 'false'.
 */
function sportForm({ name, type, isCompetitive, image }: SportInput): FormData {
  const form = new FormData();
  form.append('name', name);
  appendGiven(form, { type });
  form.append('is_competitive', String(isCompetitive));
  appendPicture(form, 'icon', image);
  return form;
}
