import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Pill, SectionHead, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { TeamStaff } from '../parts/TeamStaff';
import type { TeamOverviewTabProps } from '../tabs';
import { TeamCounts } from './TeamCounts';
import { TeamFacts } from './TeamFacts';

export function TeamOverviewTab({ detail }: TeamOverviewTabProps) {
  const { t } = useTranslation();
  return (
    <>
      <TeamCounts team={detail} />
      <TeamFacts team={detail} />
      <TeamStaff staff={detail.coaches} />
      <SectionHead icon="leaderboard" title={t('sports.teamDetail.assignedKpis')} />
      {detail.kpis.length === 0 ? (
        <Text size="small" color={colors.muted}>
          {t('sports.teamDetail.noAssignedKpis')}
        </Text>
      ) : (
        <View style={styles.kpis}>
          {detail.kpis.map(({ id, name }) => (
            <Pill
              key={id}
              label={name || t('sports.teamDetail.kpiFallback', { id })}
              color={colors.brandInk}
              background={colors.tintNavy}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = themedStyleSheet(() => ({
  kpis: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
