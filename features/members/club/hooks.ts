import type { MutationMeta } from '@tanstack/react-query';

import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { withNewRow } from '@/data/shared/lists';
import type { GrowingList } from '@/data/shared/lists';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { withChanges } from '@/data/shared/rows';
import { CLUB_MEMBERS_QUERY_KEY } from '@/features/members/shared/keys';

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
import type { ClubMemberInput, ClubMemberUpdate } from './memberForm';
import type { ClubMember } from './records';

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
    (input: ClubMemberInput | ClubMemberUpdate) =>
      'id' in input ? updateClubMember(input) : addClubMember(input),
    (input) => ('id' in input ? input.id : ''),
    fieldsOf,
    {
      // All of them take long to be read again, and whoever doesn't see a new one enters it twice.
      answered: (added: ClubMember | undefined, input: ClubMemberInput) =>
        added
          ? [
              {
                queryKey: [...CLUB_MEMBERS_QUERY_KEY, '', ''],
                change: (held: GrowingList<ClubMember>) =>
                  withNewRow(held, withChanges(added, fieldsOf(input))),
              },
            ]
          : [],
    },
  );
}

const fieldsOf = ({ name, phone, joinDate, renewalDate, membershipNumber }: Partial<ClubMemberInput>) => ({
  name,
  phone,
  joinDate,
  renewalDate,
  memberNo: membershipNumber,
});

export function useDeactivateClubMember() {
  return useMemberWrite(
    deactivateClubMember,
    (id) => id,
    () => ({ active: false }),
  );
}

export function useReactivateClubMember() {
  return useMemberWrite(
    reactivateClubMember,
    (id) => id,
    () => ({ active: true }),
  );
}

export function useRenewClubMember() {
  return useMemberWrite(
    ({ id, renewDate }: { id: string; renewDate: string }) => renewClubMember(id, renewDate),
    ({ id }) => id,
    ({ renewDate }) => ({ renewalDate: renewDate, expired: false, expireSoon: false }),
  );
}

const LISTS = [CLUB_MEMBERS_QUERY_KEY];

export function useDeleteClubMember() {
  return useDeletion(deleteClubMember, LISTS);
}

function useMemberWrite<Input>(
  write: (input: Input) => Promise<unknown>,
  idOf: (input: Input) => string,
  toFields: (input: Input) => Partial<ClubMember>,
  meta?: MutationMeta,
) {
  return useRecordWrite({
    write,
    idOf,
    lists: LISTS,
    toRow: (member: ClubMember, input) => withChanges(member, toFields(input)),
    ...meta,
  });
}
