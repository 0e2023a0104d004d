import type { MutationMeta } from '@tanstack/react-query';

import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { withNewRow } from '@/data/shared/lists';
import type { GrowingList } from '@/data/shared/lists';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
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
import type { ClubMemberInput } from './memberForm';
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
    (input: ClubMemberInput) => (input.id ? updateClubMember(input.id, input) : addClubMember(input)),
    ({ id = '' }) => id,
    fieldsOf,
    {
      // All of them take long to be read again, and whoever doesn't see a new one enters it twice.
      answered: (added: ClubMember | undefined, input: ClubMemberInput) =>
        added
          ? [
              {
                queryKey: [...CLUB_MEMBERS_QUERY_KEY, '', ''],
                change: (held: GrowingList<ClubMember>) =>
                  withNewRow(held, { ...added, ...fieldsOf(input), joinDate: input.joinDate }),
              },
            ]
          : [],
    },
  );
}

const fieldsOf = ({ name, phone, renewalDate, membershipNumber }: ClubMemberInput) => ({
  name,
  phone: phone ?? '',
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
    toRow: (member: ClubMember, input) => ({ ...member, ...toFields(input) }),
    ...meta,
  });
}
