import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FailureLine, StatTile } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useTopStatistics } from './hooks';

/** How large the club is, and who leads it. */
export function TopStats() {
  const { t } = useTranslation();
  const { data, isLoading, isLoadingError, error, refetch } = useTopStatistics();
  const tile = (icon: IconName, label: string) => ({
    style: styles.tile,
    icon,
    label: label.toUpperCase(),
    loading: isLoading,
  });
  const leader = (top: { name: string; points: number } | null | undefined) => ({
    iconColor: colors.accentInk,
    iconBg: colors.tintGold,
    value: top?.name,
    sub: top ? t('rewards.points', { count: top.points }) : '—',
  });
  return (
    <>
      {isLoadingError && <FailureLine error={error} onRetry={refetch} />}
      <View style={styles.tiles}>
        <StatTile {...tile('groups', t('rewards.top.players'))} value={data?.totalPlayers} />
        <StatTile {...tile('sports', t('rewards.top.sports'))} value={data?.totalSports} />
        <StatTile {...tile('emoji_events', t('rewards.top.player'))} {...leader(data?.topPlayer)} />
        <StatTile {...tile('military_tech', t('rewards.top.sport'))} {...leader(data?.topSport)} />
        <StatTile {...tile('sports', t('rewards.top.coach'))} {...leader(data?.topCoach)} />
      </View>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexBasis: '40%' },
}));
