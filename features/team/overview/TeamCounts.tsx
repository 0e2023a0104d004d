import { View } from 'react-native';

import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

export function TeamCounts({ team }: { team: TeamDetail }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Count icon="group" value={team.playersCount} label={t('sports.stat.players')} />
      <Count icon="sports" value={team.coaches.length} label={t('sports.stat.coaches')} />
      <Count icon="leaderboard" value={team.kpis.length} label={t('sports.stat.kpis')} />
    </View>
  );
}

function Count({ icon, value, label }: { icon: IconName; value: number; label: string }) {
  return (
    <Card accessible padding={12} style={styles.tile}>
      <IconChip name={icon} color={colors.brandInk} background={colors.tintNeutral} />
      <Text align="center" size="figure" weight="extrabold">
        {value}
      </Text>
      <Text align="center" size="micro" weight="bold" tracking={0.4} color={colors.muted} numberOfLines={1}>
        {label.toUpperCase()}
      </Text>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 10 },
  tile: { flex: 1, alignItems: 'center', gap: 4 },
}));
