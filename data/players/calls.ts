/*
 * Reads lists of players, athletes, parents, doctors and star categories, and makes the small
 * changes that need no form. The paged lists share their filters and leave the reading of pages to
 * `readPage`, given the keys to look under and a last page. The short lists take one answer and
 * become options. Changes to a player go through `patchPlayer`, which sends nothing but the fields
 * it is given.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickId, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { personName } from '@/data/shared/rows';

import { PHONE_KEYS, toAthlete, toPlayer } from './records';
import type { Athlete, Player, PlayerFilters } from './records';

const DASHBOARD = '/stakeholders_dashboard';

/**
 * Gives the filters the names that the server uses. The order here is also their order in the
 * address. Filters that are undefined, null or empty are left out later by `queryString`, but
 * false stays.
 */
const filterParams = ({ starCategories, sortBy, isActive, ...filters }: PlayerFilters) => ({
  search: filters.search,
  sports: filters.sports,
  teams: filters.teams,
  countries: filters.countries,
  branches: filters.branches,
  star_categories: starCategories,
  gender: filters.gender,
  sort_by: sortBy,
  is_active: isActive,
});

const TOTAL_KEYS = ['count', 'total_players_count', 'total', 'total_count'];

/**
 * At most 80 pages of 20 rows are read, which is 1600 players; after that no next page is given,
 * whatever the server says.
 */
export async function getPlayers(
  page = 1,
  filters: PlayerFilters = {},
  signal?: AbortSignal,
): Promise<PageResult<Player>> {
  // The same address also lists parents, so the user type has to be sent.
  const query = queryString({ page, page_size: 20, ...filterParams(filters), user_type: 'Player' });
  return readPage(await apiClient(`${DASHBOARD}/personas-list/${query}`, { signal }), page, {
    keys: ['personas', 'players', 'results', 'data', 'items'],
    toRow: toPlayer,
    totals: TOTAL_KEYS,
    lastPage: 80,
  });
}

/**
 * Pages are larger here and end earlier: 50 pages of 100 rows make 5000 athletes. No user type is
 * needed, as the address lists athletes only.
 */
export async function getAthletes(
  page = 1,
  filters: PlayerFilters = {},
  signal?: AbortSignal,
): Promise<PageResult<Athlete>> {
  const query = queryString({ page, page_size: 100, ...filterParams(filters) });
  return readPage(await apiClient(`${DASHBOARD}/athletes-list/${query}`, { signal }), page, {
    keys: ['athletes', 'players', 'results', 'data', 'items'],
    toRow: toAthlete,
    totals: TOTAL_KEYS,
    lastPage: 50,
  });
}

/** The player of that name, else the only one that the search finds. */
export async function getPlayerIdByName(name: string): Promise<string | null> {
  // Only the first page is searched, so a namesake beyond the first 20 hits isn't found.
  const { items } = await getPlayers(1, { search: name });
  // An id made from a row's position would point to no player, so such rows can't be the answer.
  const players = items.filter(({ noId }) => !noId);
  const wanted = name.toLowerCase();
  // Names are compared without capitals and outer spaces, so 'Sam ' is found by 'sam'.
  const namesake = players.find((player) => player.name.trim().toLowerCase() === wanted);
  // It is `items` that is counted, not `players`: a hit without an id still makes the search
  // ambiguous. For one row with an id and one without, neither of them a namesake, the result is
  // null.
  return (namesake ?? (items.length === 1 ? players[0] : undefined))?.id ?? null;
}

/** Parents, whom their phone numbers tell apart when they share a name. */
export async function getParents(
  search = '',
  signal?: AbortSignal,
): Promise<(NamedOption & { phone: string })[]> {
  // Just one page of 20 active parents is read, so a longer list has to be narrowed by the search.
  const query = queryString({ page: 1, page_size: 20, search, is_active: true, user_type: 'Parent' });
  const answer = await apiClient(`${DASHBOARD}/personas-list/${query}`, { signal });
  return extractList(answer, ['personas', 'users', 'results', 'data', 'items']).flatMap((row) => {
    // The keys are tried in order. A row in which none gives an id is dropped below, as it
    // couldn't be chosen as a parent.
    const id = pickId(row, ['id', 'user_id', 'player_user_id', 'pk']);
    return id === null ? [] : [{ id, name: personName(row), phone: pickString(row, PHONE_KEYS) }];
  });
}

export async function getDoctors(clubId: number): Promise<NamedOption[]> {
  const answer = await apiClient(path`/club-manager/users/doctors/${clubId}/`);
  const rows = extractList(answer, ['doctors', 'users', 'results', 'data', 'items']);
  // `personName` is asked only when none of these gives a text, with an empty text as its last
  // resort.
  const nameKeys = ['name', 'title', 'label', 'full_name', 'doctor_name', 'method'];
  return toOptions(
    rows,
    ['id', 'user_id', 'pk', 'value'],
    (row) => pickString(row, nameKeys) || personName(row, [], ''),
  );
}

/**
 * The ids from here are what `updatePlayerStar` takes as `starCategoryId`.
 */
export async function getStarCategories(): Promise<NamedOption[]> {
  const answer = await apiClient('/core/star_categories/');
  const rows = extractList(answer, ['star_categories', 'categories', 'results', 'data', 'items']);
  return toOptions(rows, ['id', 'category_id', 'pk', 'uuid'], (row) =>
    pickString(row, ['name', 'title', 'category_name', 'label']),
  );
}

export interface PlayerStar {
  playerId: string;
  isStarred: boolean;
  starCategoryId: string | null;
}

/**
 * The category goes out as a number: '1' becomes 1. Null turns into 0 and a word into NaN, and
 * both end as null, which stands for no category.
 */
export function updatePlayerStar({ playerId, isStarred, starCategoryId }: PlayerStar): Promise<void> {
  return patchPlayer(playerId, { is_starred: isStarred, star_category: Number(starCategoryId) || null });
}

export function setPlayerActive(playerId: string, isActive: boolean): Promise<void> {
  return patchPlayer(playerId, { is_active: isActive });
}

/**
 * Uses the address that a full edit uses, but with JSON in place of a form. Fields that aren't
 * named here keep their values on the server.
 */
async function patchPlayer(id: string, fields: Record<string, unknown>): Promise<void> {
  const body = JSON.stringify(fields);
  await apiClient(path`/user-generals/update-player/${id}/`, { method: 'PATCH', body });
}

/**
 * The address is that of the club's users, with the same id that the lists give for a player.
 */
export async function deletePlayer(id: string): Promise<void> {
  await apiClient(path`/club-manager/users/${id}/delete/`, { method: 'DELETE' });
}
