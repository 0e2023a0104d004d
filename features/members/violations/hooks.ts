import type { MutationMeta } from '@tanstack/react-query';

import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { withRow } from '@/data/shared/lists';
import type { HeldList } from '@/data/shared/lists';
import { recordIn } from '@/data/shared/rows';
import { CLUB_MEMBERS_QUERY_KEY } from '@/features/members/shared/keys';
import { translator } from '@/i18n/translator';

import type { ClubMember } from '../club/records';
import {
  createComplaint,
  deleteComplaint,
  dismissComplaint,
  getComplaints,
  getComplaintTypes,
  resolveComplaint,
} from './calls';
import { isOpen } from './records';
import type { Complaint, ComplaintInput } from './records';

const COMPLAINTS_QUERY_KEY = ['complaints'];

export function useComplaintTypes() {
  return useSessionQuery({ queryKey: ['complaint-types'], queryFn: getComplaintTypes });
}

/** Empty text while no member is chosen. */
export function useComplaints(memberId: string) {
  return useSessionQuery({
    queryKey: [...COMPLAINTS_QUERY_KEY, memberId],
    queryFn: () => getComplaints(memberId),
    enabled: memberId !== '',
  });
}

export interface Settlement {
  memberId: string;
  complaint: Complaint;
  how: 'resolve' | 'dismiss' | 'delete';
  notes: string;
}

async function settle({ memberId, complaint: { id }, how, notes }: Settlement): Promise<void> {
  if (how === 'delete') return deleteComplaint(id);
  // A note takes its time, and a colleague may have been quicker.
  const { items } = await getComplaints(memberId);
  if (!isOpen(recordIn(items, id))) throw new Error(translator.t('members.violationSettled'));
  return how === 'resolve' ? resolveComplaint(id, notes) : dismissComplaint(id, notes);
}

export const useCreateComplaint = () => useComplaintWrite(createComplaint, (_input: ComplaintInput) => 1);

/** Lasts until the violations are read again, so that nobody settles one twice. */
export const useSettleComplaint = () =>
  useComplaintWrite(settle, ({ complaint }) => (isOpen(complaint) ? -1 : 0), {
    refetches: [COMPLAINTS_QUERY_KEY],
    lasts: true,
  });

/** The member's row says how many are open. */
const useComplaintWrite = <Input extends { memberId: string }>(
  write: (input: Input) => Promise<void>,
  opened: (input: Input) => number,
  meta?: MutationMeta,
) =>
  useWrite(write, {
    updates: (input: Input) => {
      const by = opened(input);
      const change = (held: HeldList<ClubMember>) =>
        withRow(held, input.memberId, (member) => ({
          ...member,
          openComplaints: Math.max(0, member.openComplaints + by),
        }));
      return [{ queryKey: CLUB_MEMBERS_QUERY_KEY, change }];
    },
    ...meta,
  });
