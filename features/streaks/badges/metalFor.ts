import type { LoyaltyTier } from '@/data/loyalty/tiers';
import { TIER_KEYS } from '@/theme/tierMetals';
import type { TierKey } from '@/theme/tierMetals';

/** The metal of a tier's medallion: by its code, else by its place in the programme. */
export function metalFor(tier: Pick<LoyaltyTier, 'code' | 'order'> | null): TierKey {
  const code = tier?.code.toLowerCase();
  const place = Math.min(Math.max(tier?.order ?? 1, 1), TIER_KEYS.length);
  return TIER_KEYS.find((key) => key === code) ?? TIER_KEYS[place - 1] ?? 'bronze';
}
