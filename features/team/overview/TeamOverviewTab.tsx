import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Pill, SectionHead, SkeletonList, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { TeamStaff } from '../parts/TeamStaff';
import type { TeamOverviewTabProps } from '../tabs';
import { useAssignedKpis } from '../useAssignedKpis';
import { TeamCounts } from './TeamCounts';
import { TeamFacts } from './TeamFacts';

export function TeamOverviewTab({ detail }: TeamOverviewTabProps) {
  const { t } = useTranslation();
  const { kpis, isLoading } = useAssignedKpis(detail.sportId, detail.kpis);
  return (
    <>
      <TeamCounts team={detail} />
      <TeamFacts team={detail} />
      <TeamStaff staff={detail.coaches} />
      <SectionHead icon="leaderboard" title={t('sports.teamDetail.assignedKpis')} />
      {kpis.length === 0 ? (
        <Text size="small" color={colors.muted}>
          {t('sports.teamDetail.noAssignedKpis')}
        </Text>
      ) : isLoading ? (
        <SkeletonList rows={1} label={t('common.loading')} />
      ) : (
        <View style={styles.kpis}>
          {kpis.map(({ id, name }) => (
            <Pill key={id} label={name} color={colors.brandInk} background={colors.tintNavy} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = themedStyleSheet(() => ({
  kpis: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
