/*
 * Reads a member's streak, its milestones and the outcome of a check-in. A check-in answer has the
 * streak's fields at its top level, so its reader runs the streak reader over the whole answer and
 * adds what the visit brought. Milestones share a short form with the awards in the same way.
 * Tiers come from their own reader, and nothing is computed here: day counts, points and progress
 * are the server's.
 */
import { asRecord, pickArray, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { isSet, oneOf, textOrNull } from '@/data/shared/readers';

import { toTier } from './tiers';
import type { LoyaltyTier } from './tiers';

/**
 * A state outside this list reads as 'none', so 'frozen' would look like no streak at all.
 */
export const STREAK_STATES = ['none', 'active', 'expired'] as const;

/** How many days in a row a member has come, and what that leads to. */
export interface LoyaltyStreak {
  state: (typeof STREAK_STATES)[number];
  currentStreak: number;
  longestStreak: number;
  totalCheckins: number;
  pointsBalance: number;
  lifetimePoints: number;
  /**
   * Null when the server sends no date or an empty one, as with lastCheckinDate.
   */
  streakStartedOn: string | null;
  lastCheckinDate: string | null;
  checkedInToday: boolean;
  missedDays: number;
  gracePeriodDays: number;
  /**
   * Null when the server sends no tier record; a bare name such as 'Gold' doesn't count as one.
   */
  currentTier: LoyaltyTier | null;
  /**
   * The tier ahead with the way left to it, or null when the server names none.
   */
  nextTier: (LoyaltyTier & { daysRemaining: number; progressPercent: number }) | null;
  /** Broken streaks that may be put back this month. */
  restorations: { allowance: number; used: number; remaining: number };
  /**
   * The server's own verdict, read as it is and not worked out from restorations.remaining.
   */
  canRestore: boolean;
  /**
   * In the order the server sends; nothing here sorts the days or fills up a short week.
   */
  week: { date: string; weekday: string; checkedIn: boolean; isFuture: boolean }[];
}

/** A day of a streak that brings points of its own. */
export interface StreakMilestone {
  id: number;
  dayNumber: number;
  title: string;
  titleAr: string;
  description: string;
  bonusPoints: number;
  /**
   * Null when no reward comes with the day, so that it can't be taken for a reward with the id 0.
   */
  rewardId: number | null;
  achieved: boolean;
  awardedAt: string | null;
}

/**
 * The part of a milestone that a check-in answer tells about. It has no id, so dayNumber is what
 * tells two awards apart.
 */
export type MilestoneAward = Pick<StreakMilestone, 'dayNumber' | 'title' | 'titleAr' | 'bonusPoints'>;
export type BadgeAward = Pick<LoyaltyTier, 'id' | 'code' | 'name'>;

export interface CheckInResult extends LoyaltyStreak {
  /**
   * Worth checking before the points are announced, as the answer has the same shape either way.
   */
  alreadyCheckedIn: boolean;
  pointsAwarded: number;
  bonusPoints: number;
  /** How far from the club it was. */
  distanceMeters: number | null;
  milestonesAwarded: MilestoneAward[];
  badgesAwarded: BadgeAward[];
}

/**
 * Anything may be passed in. Without a usable record the state is 'none', the numbers are 0, the
 * tiers null and the week empty.
 */
export function toStreak(value: unknown): LoyaltyStreak {
  const streak = asRecord(value);
  // toTier keeps just the common tier fields, so days_remaining and progress_percent are read
  // again from the raw value below. With { id: 3, days_remaining: 4 } the result has daysRemaining
  // 4 and progressPercent 0.
  const nextTier = toTier(streak?.next_tier);
  const restorations = asRecord(streak?.restorations);
  return {
    state: oneOf(STREAK_STATES, streak, 'state', 'none'),
    currentStreak: pickNumber(streak, ['current_streak']),
    longestStreak: pickNumber(streak, ['longest_streak']),
    totalCheckins: pickNumber(streak, ['total_checkins']),
    pointsBalance: pickNumber(streak, ['points_balance']),
    lifetimePoints: pickNumber(streak, ['lifetime_points']),
    streakStartedOn: textOrNull(streak, 'streak_started_on'),
    lastCheckinDate: textOrNull(streak, 'last_checkin_date'),
    checkedInToday: isSet(streak, 'checked_in_today'),
    missedDays: pickNumber(streak, ['missed_days']),
    gracePeriodDays: pickNumber(streak, ['grace_period_days']),
    currentTier: toTier(streak?.current_tier),
    nextTier: nextTier && {
      ...nextTier,
      daysRemaining: pickNumber(streak?.next_tier, ['days_remaining']),
      progressPercent: pickNumber(streak?.next_tier, ['progress_percent']),
    },
    restorations: {
      allowance: pickNumber(restorations, ['allowance']),
      used: pickNumber(restorations, ['used']),
      remaining: pickNumber(restorations, ['remaining']),
    },
    canRestore: isSet(streak, 'can_restore'),
    week: pickArray(streak, ['week', 'week_days', 'current_week', 'days']).map((day) => ({
      date: pickString(day, ['date']),
      weekday: pickString(day, ['weekday']),
      checkedIn: isSet(day, 'checked_in'),
      isFuture: isSet(day, 'is_future'),
    })),
  };
}

/**
 * Builds on the award reader, so a change to the keys of the day, titles or bonus there reaches
 * the full milestone as well.
 */
export function toMilestone(row: unknown): StreakMilestone {
  return {
    ...toMilestoneAward(row),
    id: pickNumber(row, ['id']),
    description: pickString(row, ['description']),
    rewardId: pickNumberOrNull(row, ['reward_id']),
    achieved: isSet(row, 'achieved'),
    awardedAt: textOrNull(row, 'awarded_at'),
  };
}

/**
 * Also the base of toMilestone, which adds the remaining fields.
 */
export function toMilestoneAward(row: unknown): MilestoneAward {
  return {
    dayNumber: pickNumber(row, ['day_number']),
    title: pickString(row, ['title']),
    titleAr: pickString(row, ['title_ar']),
    bonusPoints: pickNumber(row, ['bonus_points']),
  };
}

export function toBadgeAward(row: unknown): BadgeAward {
  return { id: pickNumber(row, ['id']), code: pickString(row, ['code']), name: pickString(row, ['name']) };
}

/**
 * The spread comes first and the visit's own fields after it; they share no names, so neither
 * hides the other. A missing list of awards gives an empty one, while a distance that isn't a
 * number gives null, not 0, which would mean being at the club.
 */
export function toCheckInResult(answer: unknown): CheckInResult {
  return {
    ...toStreak(answer),
    alreadyCheckedIn: isSet(answer, 'already_checked_in'),
    pointsAwarded: pickNumber(answer, ['points_awarded']),
    bonusPoints: pickNumber(answer, ['bonus_points']),
    distanceMeters: pickNumberOrNull(answer, ['distance_meters']),
    milestonesAwarded: pickArray(answer, ['milestones_awarded']).map(toMilestoneAward),
    badgesAwarded: pickArray(answer, ['badges_awarded']).map(toBadgeAward),
  };
}
