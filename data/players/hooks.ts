/*
 * React hooks through which screens read players, athletes, parents, doctors and star categories,
 * and change a player's star or activity or delete the player. Reads are cached under keys that
 * open with a fixed word and, for the two registers, end in the filters. The star and activity
 * writes hand over the same opening words, a function that gives the changed row, and the keys
 * whose contents the change may reorder or resize. Reads and writes therefore have to build their
 * keys from the same constants.
 */
import { useClubId } from '@/core/account/hooks';
import { usePagedQuery, useSearch, useSessionQuery } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { TEAM_PLAYERS_KEY } from '@/data/teams/keys';

import {
  deletePlayer,
  getAthletes,
  getDoctors,
  getParents,
  getPlayerIdByName,
  getPlayers,
  getStarCategories,
  setPlayerActive,
  updatePlayerStar,
} from './calls';
import { withStar } from './records';
import type { Athlete, Player, PlayerFilters } from './records';

export const PLAYERS_QUERY_KEY = ['players'];
export const ATHLETES_QUERY_KEY = ['athletes'];
/** The lists of those who play. */
export const REGISTERS = [PLAYERS_QUERY_KEY, ATHLETES_QUERY_KEY];
const PLAYER_PROFILES_KEY = ['player-profile'];
/**
 * Starts with `PLAYER_PROFILES_KEY`, so a write that names that prefix covers the profile of
 * whichever player is open.
 */
export const playerProfileKey = (id: string) => [...PLAYER_PROFILES_KEY, id];

/**
 * The whole filter object is part of the key, so two different filters never share cached pages.
 */
export function usePlayers(filters: PlayerFilters = {}) {
  return usePagedQuery({
    queryKey: [...PLAYERS_QUERY_KEY, filters],
    search: filters.search,
    read: (page, signal) => getPlayers(page, filters, signal),
  });
}

export function useAthletes(filters: PlayerFilters = {}, isHidden = false) {
  return usePagedQuery({
    queryKey: [...ATHLETES_QUERY_KEY, filters],
    search: filters.search,
    read: (page, signal) => getAthletes(page, filters, signal),
    isHidden,
  });
}

/** The id of a player whom a record only names. */
export function usePlayerIdByName(name: string) {
  const wanted = name.trim();
  return useSessionQuery({
    queryKey: ['player-id-by-name', wanted.toLowerCase()],
    // The key is in lower case but the request keeps the letters as written: " Lea" and "lea"
    // share one cached answer, asked for with whichever spelling came first.
    queryFn: () => getPlayerIdByName(wanted),
    enabled: wanted !== '',
    staleTime: 300_000,
  });
}

export function useParents(search: string) {
  return useSearch({
    queryKey: ['parents-lookup'],
    search,
    read: (signal) => getParents(search, signal),
  });
}

/** Nobody is asked for while it isn't known whose doctors they would be. */
export function useDoctors() {
  const clubId = useClubId();
  return useSessionQuery({
    queryKey: ['doctors', clubId],
    // `Number(null)` would be 0, so `enabled` has to hold the request back until there is a club
    // id.
    queryFn: () => getDoctors(Number(clubId)),
    enabled: clubId !== null,
  });
}

/** A register that is narrowed by what a write changes may lose the player, or get one more. */
const narrowedBy = (filters: readonly PlayerFilters[]) =>
  REGISTERS.flatMap((list) => filters.map((filter) => [...list, filter]));
/**
 * Two registers times two filters make four keys, such as `['players', { isActive: true }]` and
 * `['athletes', { isActive: false }]`.
 */
const BY_ACTIVITY = narrowedBy([{ isActive: true }, { isActive: false }]);

export function useStarCategories(enabled = true) {
  return useSessionQuery({
    queryKey: ['star-categories'],
    queryFn: getStarCategories,
    staleTime: 600_000,
    enabled,
  });
}

export function useUpdatePlayerStar() {
  // Whoever chooses one has had them read.
  const { data: categories = [] } = useStarCategories(false);
  // Gives undefined for a null id or while no categories are cached; `withStar` then falls back to
  // its empty default.
  const nameOf = (categoryId: string | null) => categories.find(({ id }) => id === categoryId)?.name;
  return useRecordWrite({
    write: updatePlayerStar,
    idOf: ({ playerId }) => playerId,
    lists: REGISTERS,
    toRow: (row: Player | Athlete, star) => withStar(row, star, nameOf(star.starCategoryId)),
    refetches: [PLAYER_PROFILES_KEY, ...narrowedBy(categories.map(({ id }) => ({ starCategories: [id] })))],
  });
}

export function useSetPlayerActive() {
  return useRecordWrite({
    write: ({ playerId, isActive }: { playerId: string; isActive: boolean }) =>
      setPlayerActive(playerId, isActive),
    idOf: ({ playerId }) => playerId,
    lists: REGISTERS,
    // Athlete rows have no `active` field and come back as the same object, while a player's row
    // is copied with the new value.
    toRow: (row: Player | Athlete, { isActive }) => ('active' in row ? { ...row, active: isActive } : row),
    refetches: [PLAYER_PROFILES_KEY, ...BY_ACTIVITY],
  });
}

/** The player leaves the teams too. */
export function useDeletePlayer() {
  return useDeletion(deletePlayer, [...REGISTERS, TEAM_PLAYERS_KEY]);
}
