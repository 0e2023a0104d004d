import { useQueryClient } from '@tanstack/react-query';

import { useMayRead, useSearch, useSessionQuery, useWrite } from '@/data/shared/hooks';

import {
  createRival,
  deleteRival,
  getRivalDetail,
  getRivals,
  getRivalsLeaderboard,
  reactivateRival,
  updateRival,
} from './calls';
import type { RivalFilter, RivalRegisterFilter } from './calls';
import { RIVALS_QUERY_KEY } from './keys';
import type { RivalInput } from './records';

export function useRivalsLeaderboard({ search = '', ...filter }: RivalFilter) {
  return useSearch({
    queryKey: [...RIVALS_QUERY_KEY, 'leaderboard', filter],
    search,
    read: (signal) => getRivalsLeaderboard({ search, ...filter }, signal),
  });
}

/** Those for a match are asked for when its sport is known. */
export function useRivalRegister(filter: RivalRegisterFilter = { include_inactive: true }) {
  return useSessionQuery({
    queryKey: [...RIVALS_QUERY_KEY, 'register', filter],
    queryFn: () => getRivals(filter),
    enabled: !filter.for_match || !!filter.sport_id,
  });
}

const detailOf = (id: string) => ({
  queryKey: [...RIVALS_QUERY_KEY, 'detail', id],
  queryFn: () => getRivalDetail(id),
});

/** Empty text while none is chosen. */
export function useRivalDetail(id: string) {
  return useSessionQuery({ ...detailOf(id), enabled: id !== '' });
}

/** Prefetches a rival's record while the finger is still on the way. */
export function usePrefetchRivalDetail() {
  const queries = useQueryClient();
  const mayRead = useMayRead();
  return (id: string) => {
    if (mayRead && id) void queries.prefetchQuery(detailOf(id));
  };
}

export const useCreateRival = () => useWrite(createRival);
export const useUpdateRival = () =>
  useWrite(({ id, input }: { id: string; input: Partial<RivalInput> }) => updateRival(id, input));
export const useDeleteRival = () =>
  useWrite(deleteRival, { heard: false, refetches: [RIVALS_QUERY_KEY], lasts: true });
export const useReactivateRival = () =>
  useWrite(reactivateRival, { refetches: [RIVALS_QUERY_KEY], lasts: true });
