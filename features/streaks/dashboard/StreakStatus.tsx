import { View } from 'react-native';

import type { LoyaltyStreak } from '@/data/loyalty/streak';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet, withAlpha } from '@/theme';

const TONES = {
  red: () => ({ ink: colors.red, ground: colors.tintRed, edge: withAlpha(colors.red, 0.35) }),
  green: () => ({ ink: colors.greenDeep, ground: colors.tintGreen, edge: withAlpha(colors.green, 0.35) }),
  gold: () => ({ ink: colors.accentInk, ground: colors.tintGold, edge: withAlpha(colors.gold, 0.6) }),
  neutral: () => ({ ink: colors.muted, ground: colors.canvasAlt, edge: colors.border }),
};

function standing(
  { state, checkedInToday, missedDays, gracePeriodDays }: LoyaltyStreak,
  t: Translate,
): [IconName, keyof typeof TONES, string] {
  if (state === 'expired') return ['local_fire_department', 'red', t('streaks.dashboard.expired')];
  if (state === 'none') return ['flag', 'neutral', t('streaks.dashboard.notStarted')];
  if (checkedInToday) return ['check_circle', 'green', t('streaks.dashboard.checkedIn')];
  if (missedDays > 0) {
    return ['warning', 'gold', t('streaks.dashboard.grace', { missed: missedDays, count: gracePeriodDays })];
  }
  return ['today', 'neutral', t('streaks.dashboard.notYetToday')];
}

export function StreakStatus({ streak }: { streak: LoyaltyStreak }) {
  const { t } = useTranslation();
  const [icon, tone, label] = standing(streak, t);
  const { ink, ground, edge } = TONES[tone]();
  return (
    <View style={[styles.chip, { backgroundColor: ground, borderColor: edge }]}>
      <Icon name={icon} size={14} color={ink} />
      <Text size="caption" weight="bold" color={ink} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1 },
}));
