/*
 * Gives screens the sports, their totals and their teams as cached queries. Keys begin with a
 * fixed word, followed by the filters or the sport's id where there are such. One sport's teams
 * and those of several are described by the same helper, so both hooks share what has been read.
 */
import { useQueries } from '@tanstack/react-query';

import { useUpdates } from '@/core/server/optimistic';
import { stateOf, useMayRead, useSessionQuery } from '@/data/shared/hooks';
import type { NamedOption } from '@/data/shared/options';
import type { QueryParams } from '@/data/shared/queryString';

import { getSportDetails, getSportsList, getSportsSummary } from './calls';

export const SPORTS_QUERY_KEY = ['sports'];
export const SPORTS_SUMMARY_KEY = ['sports-summary'];
export const SPORT_DETAILS_KEY = ['sport-details'];

/**
 * The filters are part of the key, so different filters are kept apart.
 */
export function useSports(filters: QueryParams = {}) {
  return useSessionQuery({
    queryKey: [...SPORTS_QUERY_KEY, filters],
    queryFn: () => getSportsList(filters),
  });
}

export function useSportsSummary() {
  return useSessionQuery({ queryKey: SPORTS_SUMMARY_KEY, queryFn: getSportsSummary });
}

const detailsOf = (id: string) => ({
  queryKey: [...SPORT_DETAILS_KEY, id],
  queryFn: () => getSportDetails(id),
});

/** The teams of a sport; empty text while none is chosen. */
export function useSportDetails(id: string) {
  return useSessionQuery({ ...detailsOf(id), enabled: id !== '' });
}

/** The teams of several sports, sport after sport. */
export function useSportsTeams(sports: readonly NamedOption[]) {
  // `useQueries` is called directly here, so the permission to read and the pending updates have
  // to be added to its queries by hand.
  const mayRead = useMayRead();
  const select = useUpdates(SPORT_DETAILS_KEY);
  return useQueries({
    queries: sports.map(({ id }) => ({ ...detailsOf(id), select, enabled: mayRead && id !== '' })),
    // The reads come in the order of `sports`, so the index pairs them. A sport without data yet
    // adds no teams: with two teams read for the first and nothing for the second, the result has
    // two.
    combine: (reads) => ({
      teams: sports.flatMap(({ id: sportId, name: sportName }, index) =>
        (reads[index]?.data ?? []).map((team) => ({ ...team, sportId, sportName })),
      ),
      ...stateOf(reads),
    }),
  });
}
