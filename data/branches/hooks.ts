import { comparable } from '@/core/words/searchText';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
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
  return useWrite(createBranch);
}

export function useUpdateBranch() {
  return useWrite(({ id, ...input }: Partial<BranchInput> & { id: string }) => updateBranch(id, input));
}

export function useDeleteBranch() {
  return useDeletion(deleteBranch, [BRANCHES_QUERY_KEY]);
}
