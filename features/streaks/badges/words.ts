import type { BadgeTier } from '@/data/loyalty/tiers';
import { localised } from '@/i18n/localised';
import type { Translate } from '@/i18n/translator';

import { multiplier, shortDate } from '../format';

/** When a badge was earned, or what it still takes. */
export const howEarned = ({ earned, earnedAt, requiredStreakDays }: BadgeTier, t: Translate): string =>
  earned
    ? t('streaks.cabinet.earnedOn', { date: shortDate(earnedAt) || '—' })
    : t('streaks.cabinet.reach', { count: requiredStreakDays });

/** What an earned badge brings. */
export function perksOf(badge: BadgeTier, t: Translate): string[] {
  const { monthlyRestorations: count, pointsMultiplier, name, nameAr } = badge;
  const rate = multiplier(pointsMultiplier || '1');
  return [
    ...(count > 0 ? [t('streaks.badge.perkRestorations', { count })] : []),
    ...(rate === '1×' ? [] : [t('streaks.badge.perkMultiplier', { rate })]),
    t('streaks.badge.perkMedallion', { tier: localised(name, nameAr) }),
  ];
}
