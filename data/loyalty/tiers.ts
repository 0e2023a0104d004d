/*
 * Reads the tiers of the loyalty ladder, plain or as badges with the member's progress. The badge
 * reader extends the plain one, and the list reader drops whatever that rejects.
 */
import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import { isSet, textOrNull } from '@/data/shared/readers';

/** A step of the ladder that a streak climbs. */
export interface LoyaltyTier {
  id: number;
  code: string;
  name: string;
  nameAr: string;
  order: number;
  requiredStreakDays: number;
  monthlyRestorations: number;
  /** A decimal. */
  pointsMultiplier: string;
  icon: string | null;
}

/** A tier as a badge, earned or still ahead. */
export interface BadgeTier extends LoyaltyTier {
  /**
   * True for a real boolean only; the text 'true' counts as not earned.
   */
  earned: boolean;
  earnedAt: string | null;
  progressPercent: number;
  isCurrent: boolean;
}

/**
 * Null for anything but a record. A record with missing fields is still a tier, with 0 and empty
 * texts in the gaps.
 */
export function toTier(value: unknown): LoyaltyTier | null {
  const tier = asRecord(value);
  return (
    tier && {
      id: pickNumber(tier, ['id']),
      code: pickString(tier, ['code']),
      name: pickString(tier, ['name']),
      nameAr: pickString(tier, ['name_ar']),
      order: pickNumber(tier, ['order']),
      requiredStreakDays: pickNumber(tier, ['required_streak_days']),
      monthlyRestorations: pickNumber(tier, ['monthly_restorations']),
      pointsMultiplier: pickString(tier, ['points_multiplier']),
      icon: textOrNull(tier, 'icon'),
    }
  );
}

export function toBadgeTier(value: unknown): BadgeTier | null {
  const tier = toTier(value);
  return (
    tier && {
      ...tier,
      earned: isSet(value, 'earned'),
      earnedAt: textOrNull(value, 'earned_at'),
      progressPercent: pickNumber(value, ['progress_percent']),
      isCurrent: isSet(value, 'is_current'),
    }
  );
}

/**
 * The key differs between answers, such as 'badges' or 'tiers'. A rejected row becomes an empty
 * list, which flatMap removes, so no nulls remain.
 */
export function toBadges(answer: unknown, key: string): BadgeTier[] {
  return pickArray(answer, [key]).flatMap((row) => toBadgeTier(row) ?? []);
}
