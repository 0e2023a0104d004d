import { afterTyping, usePagedQuery, useSessionQuery } from '@/data/shared/hooks';

import { getAthleteTrophyDetail, getTopAthletes, getTrophyMap, getTrophyReport } from './calls';
import type { TrophyFilterValues } from './filters/values';

const TROPHY_TRAIL_KEY = ['trophy-trail'];

export function useTrophyMap(filters: TrophyFilterValues) {
  return useSessionQuery({
    queryKey: [...TROPHY_TRAIL_KEY, 'map', filters],
    queryFn: ({ signal }) => afterTyping(filters.search, () => getTrophyMap(filters, signal)),
  });
}

export function useTrophyReport(filters: TrophyFilterValues) {
  return useSessionQuery({
    queryKey: [...TROPHY_TRAIL_KEY, 'report', filters],
    queryFn: ({ signal }) => afterTyping(filters.search, () => getTrophyReport(filters, signal)),
  });
}

export function useTopAthletes(filters: TrophyFilterValues) {
  return usePagedQuery({
    queryKey: [...TROPHY_TRAIL_KEY, 'athletes', filters],
    search: filters.search,
    read: (page, signal) => getTopAthletes(filters, page, signal),
  });
}

/** The medals behind an athlete's figures; an empty id asks for nothing. */
export function useAthleteTrophyDetail(playerId: string, filters: TrophyFilterValues) {
  return useSessionQuery({
    queryKey: [...TROPHY_TRAIL_KEY, 'athlete', playerId, filters],
    queryFn: ({ signal }) => getAthleteTrophyDetail(playerId, filters, signal),
    enabled: playerId !== '',
  });
}
