import { useState } from 'react';

import { useMutationOnce } from '@/core/once';
import { usePagedQuery, useRefresh, useSessionQuery } from '@/data/shared/hooks';

import {
  cancelRedemption,
  checkIn,
  getActivity,
  getBadges,
  getLeaderboard,
  getLoyaltyProfile,
  getMilestones,
  getRedemptions,
  getRewards,
  getSummary,
  redeemReward,
  restoreStreak,
} from './calls';
import { gateReasonOf, isLoyaltyGateError } from './gate';

export const LOYALTY_QUERY_KEY = ['loyalty'];
/** The rows of one page of the points ledger. */
export const ACTIVITY_PAGE_SIZE = 10;

const keyOf = (...parts: (string | number)[]) => [...LOYALTY_QUERY_KEY, ...parts];

const SUMMARY = { queryKey: keyOf('summary'), queryFn: getSummary };

export function useLoyaltySummary() {
  return useSessionQuery(SUMMARY);
}

/** Whether the programme is open to the user. It counts as open until the server says otherwise. */
export function useLoyaltyAccess(enabled = true) {
  // The last refusal counts until the next answer is there: asked anew, the programme would open briefly.
  const { error, isLoading } = useSessionQuery({ ...SUMMARY, enabled, retryOnMount: false });
  const [refusal, keep] = useState(error);
  if (!isLoading && refusal !== error) keep(error);
  const closed = isLoyaltyGateError(refusal);
  return { available: !closed, reason: closed ? gateReasonOf(refusal) : null, isLoading };
}

export function useBadges() {
  return useSessionQuery({ queryKey: keyOf('badges'), queryFn: getBadges });
}

export function useMilestones() {
  return useSessionQuery({ queryKey: keyOf('milestones'), queryFn: getMilestones });
}

export function useRewards() {
  return useSessionQuery({ queryKey: keyOf('rewards'), queryFn: getRewards });
}

export function useRedemptions() {
  return usePagedQuery({ queryKey: keyOf('redemptions'), read: (page) => getRedemptions(page) });
}

/** The points ledger, a page at a time. */
export function useActivityLedger(page = 1, pageSize = ACTIVITY_PAGE_SIZE) {
  return useSessionQuery({
    queryKey: keyOf('activity', page, pageSize),
    queryFn: () => getActivity(page, pageSize),
    keepLast: true,
  });
}

export function useLoyaltyProfile() {
  return useSessionQuery({ queryKey: keyOf('profile'), queryFn: getLoyaltyProfile });
}

export function useLeaderboard(metric?: string, limit = 50) {
  return useSessionQuery({
    queryKey: keyOf('leaderboard', metric || 'default', limit),
    queryFn: () => getLeaderboard(metric, limit),
  });
}

export function useCheckIn() {
  return useMutationOnce({ mutationFn: checkIn, onSuccess: useRefreshLoyalty(EARNINGS) });
}

export function useRestoreStreak() {
  return useMutationOnce({ mutationFn: restoreStreak, onSuccess: useRefreshLoyalty(EARNINGS) });
}

export function useRedeemReward() {
  return useMutationOnce({ mutationFn: redeemReward, onSuccess: useRefreshLoyalty(SPENDINGS) });
}

export function useCancelRedemption() {
  return useMutationOnce({ mutationFn: cancelRedemption, onSuccess: useRefreshLoyalty(SPENDINGS) });
}

const EARNINGS = ['summary', 'streak', 'badges', 'milestones', 'activity', 'profile', 'leaderboard'];
const SPENDINGS = ['rewards', 'redemptions', 'summary', 'activity', 'streak'];

function useRefreshLoyalty(parts: readonly string[]) {
  const refresh = useRefresh();
  return () => {
    void refresh(...parts.map((part) => keyOf(part)));
  };
}
