import type { QueryKey } from '@tanstack/react-query';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';
import { CLUB_MEMBERS_QUERY_KEY } from '@/features/members/shared/keys';

import type { ClubMember } from '../club/records';
import {
  createViolation,
  deleteViolation,
  dismissViolation,
  getViolations,
  getViolationTypes,
  resolveViolation,
} from './calls';
import { isOpen } from './records';
import type { Violation, ViolationInput } from './records';

const VIOLATIONS = ['complaints'];

export function useViolationTypes() {
  return useSessionQuery({ queryKey: ['complaint-types'], queryFn: getViolationTypes });
}

/** Empty text while no member is chosen. */
export function useViolations(memberId: string) {
  return useSessionQuery({
    queryKey: [...VIOLATIONS, memberId],
    queryFn: () => getViolations(memberId),
    enabled: memberId !== '',
  });
}

export interface Settlement {
  memberId: string;
  violation: Violation;
  how: 'resolve' | 'dismiss' | 'delete';
  notes: string;
}

const settle = ({ violation: { id }, how, notes }: Settlement) => {
  if (how === 'delete') return deleteViolation(id);
  return how === 'resolve' ? resolveViolation(id, notes) : dismissViolation(id, notes);
};

export const useCreateViolation = () =>
  useViolationWrite(
    createViolation,
    (_input: ViolationInput) => 1,
    () => [VIOLATIONS],
  );

/** Lasts until the violations are read again, so that nobody settles one twice. */
export function useSettleViolation() {
  const refresh = useRefresh();
  return useViolationWrite(
    async (settlement: Settlement) => {
      await settle(settlement).catch((failure: unknown) => {
        // A refusal may come from somebody having been quicker.
        void refresh(VIOLATIONS);
        throw failure;
      });
      await refresh(VIOLATIONS);
    },
    ({ violation }) => (isOpen(violation) ? -1 : 0),
  );
}

/** The member's row says how many are open. */
const useViolationWrite = <Input extends { memberId: string }>(
  write: (input: Input) => Promise<void>,
  opened: (input: Input) => number,
  changes?: () => readonly QueryKey[],
) =>
  useRecordWrite({
    write,
    idOf: ({ memberId }) => memberId,
    lists: [CLUB_MEMBERS_QUERY_KEY],
    toRow: (member: ClubMember, input) => ({
      ...member,
      openComplaints: Math.max(0, member.openComplaints + opened(input)),
    }),
    changes,
  });
