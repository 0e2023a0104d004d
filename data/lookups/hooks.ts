import { useSearch, useSessionQuery } from '@/data/shared/hooks';

import {
  getDoctorSpecialities,
  getClubPlayers,
  getPeopleOfSport,
  getProfessions,
  getRolesLookup,
  getTeamsBySport,
  getUsersLookup,
} from './calls';

/** What hardly ever changes is read once in a run. */
const ONCE = { staleTime: Infinity, gcTime: Infinity };

/** Under the key of the roles, so that a new one can be chosen at once. */
export function useRolesLookup(enabled = true) {
  return useSessionQuery({ queryKey: ['roles', 'lookup'], queryFn: getRolesLookup, enabled, ...ONCE });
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

/** Empty text while no sport is chosen. */
export function usePeopleOfSport(role: 'Coach' | 'Player', sportId: string) {
  return useSessionQuery({
    queryKey: ['people-of-sport', role, sportId],
    queryFn: ({ signal }) => getPeopleOfSport(role, sportId, signal),
    enabled: sportId !== '',
  });
}
