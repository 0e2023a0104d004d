import { Pressable, StyleSheet, View } from 'react-native';

import type { LoyaltyStreak } from '@/data/loyalty/streak';
import type { LoyaltyTier } from '@/data/loyalty/tiers';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { metalFor } from '../badges/metalFor';
import { Medallion } from '../look/Medallion';
import { StreakCard } from '../look/StreakCard';
import { StreakTrack } from '../look/StreakTrack';

/** Between the tier that the member holds and the next one. */
export function TierLadder({ streak: { currentTier, nextTier } }: { streak: LoyaltyStreak }) {
  const { t } = useTranslation();
  if (!currentTier && !nextTier) return null;
  const nextName = nextTier ? localised(nextTier.name, nextTier.nameAr) : '';
  return (
    <StreakCard style={styles.card}>
      <Rung tier={currentTier} earned={currentTier !== null} label={t('streaks.cabinet.title')} />
      <View style={styles.way}>
        <Text align="center" weight="extrabold">
          {nextTier
            ? t('streaks.dashboard.moreDays', { count: nextTier.daysRemaining })
            : t('streaks.dashboard.topTier')}
        </Text>
        <StreakTrack pct={nextTier?.progressPercent ?? 100} height={6} />
        <Text align="center" size="caption" color={colors.muted}>
          {nextTier
            ? t('streaks.dashboard.toUnlock', { tier: nextName })
            : t('streaks.dashboard.topTierHint')}
        </Text>
      </View>
      {nextTier && <Rung tier={nextTier} earned={false} label={nextName} />}
    </StreakCard>
  );
}

interface RungProps {
  tier: LoyaltyTier | null;
  earned: boolean;
  label: string;
}

function Rung({ tier, earned, label }: RungProps) {
  const toCabinet = useWayTo({ evenClosed: true })('/streak-badges');
  return (
    <Pressable
      onPress={toCabinet}
      disabled={!toCabinet}
      accessibilityRole={toCabinet && 'button'}
      accessibilityLabel={label}
      style={({ pressed }) => [styles.rung, pressed && styles.pressed]}
    >
      <Medallion tier={metalFor(tier)} size={scale(50)} earned={earned} />
      <Text size="caption" weight="bold" color={earned ? colors.ink : colors.muted}>
        {tier?.requiredStreakDays ?? 0}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  way: { flex: 1, gap: 7 },
  rung: { alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.7 },
});
