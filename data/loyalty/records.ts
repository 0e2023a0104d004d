/*
 * Turns the server's loosely typed answers about loyalty into the records that the app works with.
 * Each reader takes an unknown value and picks fields by their snake_case keys, so a missing field
 * ends in a fallback and not in an exception. The summary and the profile are put together from
 * the smaller readers here and from those for streaks, tiers and rewards.
 */
import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import { isSet, textOrNull } from '@/data/shared/readers';

import { toReward } from './rewards';
import type { LoyaltyReward } from './rewards';
import { toStreak } from './streak';
import type { LoyaltyStreak } from './streak';
import { toBadges, toTier } from './tiers';
import type { BadgeTier, LoyaltyTier } from './tiers';

/** A line of the points ledger. */
export interface LoyaltyActivity {
  id: number;
  /** Negative for points that were spent. */
  delta: number;
  balanceAfter: number;
  /**
   * Free text from the server, not checked against a list; 'admin_adjustment' stands in when there
   * is none.
   */
  reason: string;
  note: string;
  /**
   * Empty when the server gives none, so check it before parsing it as a date.
   */
  createdAt: string;
}

export interface LoyaltyLeaderboardRow {
  rank: number;
  accountId: number;
  memberName: string;
  /** What the board ranks by. */
  value: number;
  currentStreak: number;
  longestStreak: number;
  totalCheckins: number;
  points: number;
  /**
   * Null when the row carries no tier record.
   */
  tier: LoyaltyTier | null;
  isMe: boolean;
}

export interface LoyaltySummary {
  memberName: string;
  membershipNumber: string;
  pointsBalance: number;
  streak: LoyaltyStreak;
  badges: BadgeTier[];
  recentActivity: LoyaltyActivity[];
  /**
   * Read with the same reader as a full reward, so a row that lacks fields here gets their
   * fallbacks.
   */
  rewardsPreview: LoyaltyReward[];
}

/** The member's card. */
export interface LoyaltyProfile {
  memberName: string;
  membership: {
    membershipNumber: string;
    /**
     * Null, not an empty text, when the server has no date; the same goes for renewalDate.
     */
    memberSince: string | null;
    renewalDate: string | null;
    status: string;
    isExpired: boolean;
  };
  stats: {
    currentStreak: number;
    longestStreak: number;
    totalCheckins: number;
    pointsBalance: number;
    badgesEarned: number;
  };
  currentTier: LoyaltyTier | null;
  badges: BadgeTier[];
}

/**
 * An empty row still gives a complete line: id, delta and balance 0, empty texts and the fallback
 * reason.
 */
export function toActivity(row: unknown): LoyaltyActivity {
  return {
    id: pickNumber(row, ['id']),
    delta: pickNumber(row, ['delta']),
    balanceAfter: pickNumber(row, ['balance_after']),
    reason: pickString(row, ['reason'], 'admin_adjustment'),
    note: pickString(row, ['note']),
    createdAt: pickString(row, ['created_at']),
  };
}

/**
 * The rank is taken as the server gives it; nothing here sorts or counts the rows.
 */
export function toLeaderboardRow(row: unknown): LoyaltyLeaderboardRow {
  return {
    rank: pickNumber(row, ['rank']),
    accountId: pickNumber(row, ['account_id']),
    memberName: pickString(row, ['member_name']),
    value: pickNumber(row, ['value']),
    currentStreak: pickNumber(row, ['current_streak']),
    longestStreak: pickNumber(row, ['longest_streak']),
    totalCheckins: pickNumber(row, ['total_checkins']),
    points: pickNumber(row, ['points']),
    tier: toTier(asRecord(row)?.tier),
    isMe: isSet(row, 'is_me'),
  };
}

/**
 * The name, number and balance lie at the top of the answer, while the streak is a record of its
 * own inside it. That streak has a pointsBalance too, read separately, and nothing here makes the
 * two agree.
 */
export function toSummary(answer: unknown): LoyaltySummary {
  return {
    memberName: pickString(answer, ['member_name']),
    membershipNumber: pickString(answer, ['membership_number']),
    pointsBalance: pickNumber(answer, ['points_balance']),
    streak: toStreak(asRecord(answer)?.streak),
    badges: toBadges(answer, 'badges'),
    recentActivity: pickArray(answer, ['recent_activity']).map(toActivity),
    rewardsPreview: pickArray(answer, ['rewards_preview']).map(toReward),
  };
}

/**
 * If membership or stats is missing, its fields fall back one by one, so both objects are there
 * for the screens whatever came.
 */
export function toProfile(answer: unknown): LoyaltyProfile {
  const membership = asRecord(asRecord(answer)?.membership);
  const stats = asRecord(asRecord(answer)?.stats);
  return {
    memberName: pickString(answer, ['member_name']),
    membership: {
      membershipNumber: pickString(membership, ['membership_number']),
      memberSince: textOrNull(membership, 'member_since'),
      renewalDate: textOrNull(membership, 'renewal_date'),
      status: pickString(membership, ['status']),
      isExpired: isSet(membership, 'is_expired'),
    },
    stats: {
      currentStreak: pickNumber(stats, ['current_streak']),
      longestStreak: pickNumber(stats, ['longest_streak']),
      totalCheckins: pickNumber(stats, ['total_checkins']),
      pointsBalance: pickNumber(stats, ['points_balance']),
      badgesEarned: pickNumber(stats, ['badges_earned']),
    },
    currentTier: toTier(asRecord(answer)?.current_tier),
    badges: toBadges(answer, 'badges'),
  };
}
