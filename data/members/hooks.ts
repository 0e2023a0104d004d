import { useQueryClient } from '@tanstack/react-query';

import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';

import {
  addClubMember,
  deactivateClubMember,
  deleteClubMember,
  getClubMemberDetail,
  getClubMembers,
  reactivateClubMember,
  renewClubMember,
  updateClubMember,
} from './calls';
import type { ClubMemberInput } from './memberForm';

export const CLUB_MEMBERS_QUERY_KEY = ['club-members'];
const memberDetailKey = (id: string) => ['club-member-detail', id];

export function useClubMembers(search = '', status = '') {
  return usePagedQuery({
    queryKey: [...CLUB_MEMBERS_QUERY_KEY, search, status],
    search,
    read: (page, signal) => getClubMembers(page, search, status, signal),
  });
}

export function useClubMemberDetail(id: string) {
  return useSessionQuery({
    queryKey: memberDetailKey(id),
    queryFn: () => getClubMemberDetail(id),
    enabled: id !== '',
  });
}

/** Adds a member, or changes the one whose id the input has. */
export function useAddClubMember() {
  return useMemberWrite(
    (input: ClubMemberInput) => (input.id ? updateClubMember(input.id, input) : addClubMember(input)),
    ({ id }) => id,
  );
}

export function useDeactivateClubMember() {
  return useMemberWrite(deactivateClubMember, (id) => id);
}

export function useReactivateClubMember() {
  return useMemberWrite(reactivateClubMember, (id) => id);
}

export function useRenewClubMember() {
  return useMemberWrite(
    ({ id, renewDate }: { id: string; renewDate: string }) => renewClubMember(id, renewDate),
    ({ id }) => id,
  );
}

export function useDeleteClubMember() {
  return useMemberWrite(deleteClubMember, (id) => id);
}

function useMemberWrite<Input>(
  write: (input: Input) => Promise<void>,
  idOf: (input: Input) => string | undefined,
) {
  const queries = useQueryClient();
  return useWrite(write, (input) => {
    const detail = memberDetailKey(idOf(input) ?? '');
    // The edit form opens on the record that is at hand: an old one would undo this write with the next save.
    queries.removeQueries({ queryKey: detail, type: 'inactive' });
    return [CLUB_MEMBERS_QUERY_KEY, detail];
  });
}
