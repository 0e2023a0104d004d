import { skipToken, useMutation } from '@tanstack/react-query';

import { useClubId } from '@/core/accountHooks';
import { afterTyping, usePagedQuery, useRefresh, useSessionQuery, useWrite } from '@/data/shared/hooks';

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
import type { PlayerFilters } from './records';

export const PLAYERS_QUERY_KEY = ['players'];
export const ATHLETES_QUERY_KEY = ['athletes'];
export const playerProfileKey = (id: string) => ['player-profile', id];
export const playerFormKey = (id: string) => ['player-form-values', id];

export function usePlayers(filters: PlayerFilters = {}) {
  return usePagedQuery({
    queryKey: [...PLAYERS_QUERY_KEY, filters],
    search: filters.search,
    read: (page, signal) => getPlayers(page, filters, signal),
  });
}

export function useAthletes(filters: PlayerFilters = {}) {
  return usePagedQuery({
    queryKey: [...ATHLETES_QUERY_KEY, filters],
    search: filters.search,
    read: (page, signal) => getAthletes(page, filters, signal),
  });
}

/** For records that name a player without an id. */
export function usePlayerIdByName(name: string) {
  const wanted = name.trim();
  return useSessionQuery({
    queryKey: ['player-id-by-name', wanted.toLowerCase()],
    queryFn: () => getPlayerIdByName(wanted),
    enabled: wanted !== '',
    staleTime: 300_000,
  });
}

export function useParents(search: string) {
  return useSessionQuery({
    queryKey: ['parents-lookup', search],
    queryFn: ({ signal }) => afterTyping(search, () => getParents(search, signal)),
    keepLast: true,
  });
}

export function useDoctors() {
  const clubId = useClubId();
  return useSessionQuery({
    queryKey: ['doctors', clubId],
    queryFn: clubId === null ? skipToken : () => getDoctors(clubId),
  });
}

export function useStarCategories() {
  return useSessionQuery({
    queryKey: ['star-categories'],
    queryFn: getStarCategories,
    staleTime: 600_000,
  });
}

export function useUpdatePlayerStar() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: updatePlayerStar,
    onSuccess: (_done, { playerId }) => {
      void refresh(
        playerProfileKey(playerId),
        playerFormKey(playerId),
        ATHLETES_QUERY_KEY,
        PLAYERS_QUERY_KEY,
      );
    },
  });
}

export function useSetPlayerActive() {
  return useWrite(
    ({ playerId, isActive }: { playerId: string; isActive: boolean }) => setPlayerActive(playerId, isActive),
    ({ playerId }) => [PLAYERS_QUERY_KEY, playerProfileKey(playerId)],
    [ATHLETES_QUERY_KEY],
  );
}

export function useDeletePlayer() {
  return useWrite(deletePlayer, () => [PLAYERS_QUERY_KEY], [ATHLETES_QUERY_KEY]);
}
