import { useMutationOnce } from '@/core/once';
import { comparable } from '@/core/searchText';
import { COURTS_QUERY_KEY } from '@/data/courts/hooks';
import { RESERVATIONS_QUERY_KEY } from '@/data/reservations/hooks';
import { useRefresh, useSessionQuery } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { createBranch, deleteBranch, getBranches, updateBranch } from './calls';
import type { BranchInput } from './records';

export const BRANCHES_QUERY_KEY = ['branches'];

/** The branches whose name has the search in it. All of them are at hand, so typing asks the server nothing. */
export function useBranches(search = '', enabled = true) {
  const wanted = comparable(search).trim();
  return useSessionQuery({
    queryKey: BRANCHES_QUERY_KEY,
    queryFn: getBranches,
    select: (branches) => branches.filter(({ name }) => comparable(name).includes(wanted)),
    enabled,
  });
}

export function useCreateBranch() {
  const refresh = useRefreshPlaces();
  return useMutationOnce({ mutationFn: createBranch, onSuccess: refresh });
}

export function useUpdateBranch() {
  const refresh = useRefreshPlaces();
  return useMutationOnce({
    mutationFn: ({ id, ...input }: BranchInput & { id: string }) => updateBranch(id, input),
    onSuccess: refresh,
  });
}

export function useDeleteBranch() {
  return useDeletion(deleteBranch, [BRANCHES_QUERY_KEY], () => [COURTS_QUERY_KEY, RESERVATIONS_QUERY_KEY]);
}

/** Courts name their branch, and go with it. */
function useRefreshPlaces() {
  const refresh = useRefresh();
  return () => {
    void refresh(BRANCHES_QUERY_KEY, COURTS_QUERY_KEY, RESERVATIONS_QUERY_KEY);
  };
}
