import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { LoyaltyReward } from '@/data/loyalty/rewards';
import type { StreakMilestone } from '@/data/loyalty/streak';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { StreakCard } from '../look/StreakCard';
import { StreakTrack } from '../look/StreakTrack';

interface MilestoneProps {
  currentStreak: number;
  next: StreakMilestone | undefined;
  onPress?: () => void;
}

export function NextMilestoneCard({ currentStreak, next, onPress }: MilestoneProps) {
  const { t } = useTranslation();
  if (!next) return null;
  const eta = t('streaks.dashboard.daysAway', { count: Math.max(0, next.dayNumber - currentStreak) });
  return (
    <StreakCard onPress={onPress} style={styles.row}>
      <IconChip name="flag" size={42} background={colors.tintGold} color={colors.accentInk} />
      <View style={styles.words}>
        <Caption>{t('streaks.dashboard.nextMilestoneEta', { eta })}</Caption>
        <Text weight="extrabold">{localised(next.title, next.titleAr)}</Text>
      </View>
      {onPress && <Icon name="chevron_right" size={20} color={colors.faint} />}
    </StreakCard>
  );
}

interface RewardProps {
  rewards: readonly LoyaltyReward[];
  onPress?: () => void;
}

/** The first reward that still needs points, or the last when all can be had. */
export function ClosestRewardCard({ rewards, onPress }: RewardProps) {
  const { t } = useTranslation();
  const reward = rewards.find(({ isReady }) => !isReady) ?? rewards.at(-1);
  if (!reward) return null;
  return (
    <StreakCard onPress={onPress} style={styles.column}>
      <View style={styles.row}>
        <Caption>{t('streaks.dashboard.closestReward')}</Caption>
        {onPress && <Icon name="chevron_right" size={20} color={colors.faint} />}
      </View>
      <View style={styles.row}>
        <Text weight="extrabold" style={styles.words}>
          {localised(reward.name, reward.nameAr)}
        </Text>
        <Text size="small" weight="bold" color={colors.accentInk}>
          {reward.isReady
            ? t('streaks.rewards.ready')
            : t('streaks.dashboard.funded', { pct: figure(reward.progressPercent) })}
        </Text>
      </View>
      <StreakTrack pct={reward.progressPercent} />
    </StreakCard>
  );
}

interface LinkProps {
  icon: IconName;
  title: string;
  hint: string;
  onPress?: () => void;
}

export const LinkCard = ({ icon, title, hint, onPress }: LinkProps) => (
  <StreakCard onPress={onPress} style={styles.row}>
    <IconChip name={icon} size={42} background={colors.tintNavy} color={colors.brandInk} />
    <View style={styles.words}>
      <Text weight="extrabold">{title}</Text>
      <Text size="caption" color={colors.muted}>
        {hint}
      </Text>
    </View>
    <Icon name="chevron_right" size={20} color={colors.faint} />
  </StreakCard>
);

const Caption = ({ children }: { children: string }) => (
  <Text size="micro" weight="bold" tracking={0.6} color={colors.muted} style={styles.words}>
    {children.toUpperCase()}
  </Text>
);

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { gap: 8 },
  words: { flex: 1, gap: 2 },
}));
