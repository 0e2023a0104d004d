import type { ClubMember } from './records';

/** What the register of members is narrowed to. */
export const CLUB_MEMBER_FILTERS = {
  all: { label: 'common.all', icon: undefined, keeps: () => true },
  active: { label: 'common.active', icon: undefined, keeps: ({ active }: ClubMember) => active },
  inactive: { label: 'common.inactive', icon: undefined, keeps: ({ active }: ClubMember) => !active },
  expired: { label: 'common.expired', icon: undefined, keeps: ({ expired }: ClubMember) => expired },
  expiringSoon: {
    label: 'members.expiringSoon',
    icon: 'schedule',
    keeps: ({ expireSoon, expired }: ClubMember) => expireSoon && !expired,
  },
  violations: {
    label: 'members.violations',
    icon: 'gavel',
    keeps: ({ openComplaints }: ClubMember) => openComplaints > 0,
  },
} as const;

export type MemberFilter = keyof typeof CLUB_MEMBER_FILTERS;
export const CLUB_MEMBER_FILTER_KEYS = Object.keys(CLUB_MEMBER_FILTERS) as MemberFilter[];
