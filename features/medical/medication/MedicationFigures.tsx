import { View } from 'react-native';

import { useMedicationOverview } from '@/data/medication/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { FailureLine, StatTile } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** How the day stands. */
export function MedicationFigures() {
  const { t } = useTranslation();
  const { data, isLoading, isLoadingError, error, refetch } = useMedicationOverview();
  if (isLoadingError) {
    return <FailureLine error={error} title={t('medical.medication.overviewError')} onRetry={refetch} />;
  }
  const look = (ink: string, ground: string) => ({
    iconColor: ink,
    topBorderColor: ink,
    iconBg: ground,
    loading: isLoading,
    style: styles.figure,
  });
  return (
    <View style={styles.figures}>
      <StatTile
        {...look(colors.brandInk, colors.tintNavy)}
        icon="groups"
        label={t('medical.medication.stat.players')}
        value={data?.totalPlayers}
      />
      <StatTile
        {...look(colors.blueDeep, colors.tintBlue)}
        icon="medication"
        label={t('medical.medication.stat.activeToday')}
        value={data?.activeToday}
      />
      <StatTile
        {...look(colors.green, colors.tintGreen)}
        icon="check_circle"
        label={t('medical.medication.stat.completedToday')}
        value={data?.completedToday}
      />
      <StatTile
        {...look(colors.red, colors.tintRed)}
        icon="schedule"
        label={t('medical.medication.stat.overdue')}
        value={data?.overdue}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  figure: { flexBasis: '40%' },
}));
