import { useSearch, useSessionQuery } from '@/data/shared/hooks';

import {
  getDoctorSpecialities,
  getClubPlayers,
  getCoachesBySport,
  getPlayersBySport,
  getProfessions,
  getRolesLookup,
  getTeamsBySport,
  getUsersLookup,
} from './calls';

/** What no write of ours changes is read once in a run. */
const ONCE = { staleTime: 'static', gcTime: Infinity } as const;

export function useRolesLookup(enabled = true) {
  return useSessionQuery({ queryKey: ['roles', 'lookup'], queryFn: getRolesLookup, enabled });
}

export function useDoctorSpecialities(enabled = true) {
  return useSessionQuery({
    queryKey: ['doctor-specialities'],
    queryFn: getDoctorSpecialities,
    enabled,
    ...ONCE,
  });
}

export function useProfessions(enabled = true) {
  return useSessionQuery({ queryKey: ['professions'], queryFn: getProfessions, enabled, ...ONCE });
}

export function useTeamsBySport(sportIds: readonly number[], enabled = true) {
  // Sorted, so that one set of sports is one answer in whatever order it was chosen.
  const sorted = [...sportIds].sort((a, b) => a - b);
  return useSessionQuery({
    queryKey: ['teams-by-sport', sorted.join(',')],
    queryFn: () => getTeamsBySport(sorted),
    enabled: enabled && sorted.length > 0,
  });
}

export function useUsersLookup(search: string, role = '') {
  return useSearch({
    queryKey: ['users-lookup', role],
    search,
    read: (signal) => getUsersLookup(search, role, signal),
  });
}

export function useClubPlayers() {
  return useSessionQuery({
    queryKey: ['club-players'],
    queryFn: ({ signal }) => getClubPlayers(signal),
  });
}

/** All active coaches of a sport; empty text while none is chosen. */
export function useCoachesBySport(sportId: string) {
  return useSessionQuery({
    queryKey: ['qr-codes', 'coaches', sportId],
    queryFn: ({ signal }) => getCoachesBySport(sportId, signal),
    enabled: sportId !== '',
  });
}

/** The same for its players. */
export function usePlayersBySport(sportId: string) {
  return useSessionQuery({
    queryKey: ['qr-codes', 'players', sportId],
    queryFn: ({ signal }) => getPlayersBySport(sportId, signal),
    enabled: sportId !== '',
  });
}
