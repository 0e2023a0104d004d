import { useState } from 'react';

import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';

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
  getStreak,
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

export function useStreakDetail() {
  return useSessionQuery({ queryKey: keyOf('streak'), queryFn: getStreak });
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

// Their screens tell what has come of them.
export const useCheckIn = () => useWrite(checkIn, { heard: false });
export const useRestoreStreak = () => useWrite(restoreStreak, { heard: false });
export const useRedeemReward = () => useWrite(redeemReward, { heard: false });
export const useCancelRedemption = () => useWrite(cancelRedemption, { heard: false });
