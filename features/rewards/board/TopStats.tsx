import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, FailureLine, IconChip, Pending, Sideways, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useTopStatistics } from './hooks';

/** How large the club is, and who leads it. */
export function TopStats() {
  const { t } = useTranslation();
  const { data, isLoading, isLoadingError, error, refetch } = useTopStatistics();
  const leader = (top: { name: string; points: number } | null | undefined) => ({
    value: top?.name,
    detail: top ? t('rewards.points', { count: top.points }) : undefined,
    loading: isLoading,
  });
  return (
    <>
      {isLoadingError && <FailureLine error={error} onRetry={refetch} />}
      <Sideways>
        <StatCard
          icon="groups"
          label={t('rewards.top.players')}
          value={data?.totalPlayers}
          loading={isLoading}
        />
        <StatCard
          icon="sports"
          label={t('rewards.top.sports')}
          value={data?.totalSports}
          loading={isLoading}
        />
        <StatCard icon="emoji_events" label={t('rewards.top.player')} {...leader(data?.topPlayer)} />
        <StatCard icon="military_tech" label={t('rewards.top.sport')} {...leader(data?.topSport)} />
        <StatCard icon="sports" label={t('rewards.top.coach')} {...leader(data?.topCoach)} />
      </Sideways>
    </>
  );
}

interface TileProps {
  icon: IconName;
  label: string;
  /** A dash stands for one that can't be read. */
  value: string | number | undefined;
  detail?: string;
  loading: boolean;
}

const StatCard = ({ icon, label, value = '—', detail, loading }: TileProps) => (
  <Card accessible padding={8} style={styles.tile}>
    <IconChip
      name={icon}
      size={32}
      color={detail ? colors.accentInk : colors.brandInk}
      background={detail ? colors.tintGold : colors.tintNavy}
    />
    <View style={styles.words}>
      <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
        {label.toUpperCase()}
      </Text>
      <Pending when={loading} width={64} height={17} label={label}>
        <View style={styles.value}>
          <Text size="title" weight="extrabold" numberOfLines={1}>
            {value}
          </Text>
          {detail && (
            <Text size="caption" color={colors.muted}>
              {detail}
            </Text>
          )}
        </View>
      </Pending>
    </View>
  </Card>
);

const styles = themedStyleSheet(() => ({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  words: { gap: 1 },
  value: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
}));
