import { View } from 'react-native';

import { useMedicalStatistics } from '@/data/medical/statistics';
import { useTranslation } from '@/i18n/useTranslation';
import { FailureLine, Icon, PressableCard, scale, Skeleton, StatPill, StatPills, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

export function Injuries() {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { data, isLoading, error, refetch } = useMedicalStatistics();
  const top = data?.topSport;
  return (
    <PressableCard
      icon="healing"
      title={t('dashboard.injuries')}
      trailing={t('dashboard.injuriesHint')}
      onPress={wayTo('/medical')}
      a11yLabel={t('dashboard.a11y.openMedical')}
    >
      {error && !data ? (
        <View style={styles.failure}>
          <FailureLine error={error} onRetry={refetch} />
        </View>
      ) : (
        <StatPills>
          <StatPill
            value={data?.totalActive ?? '—'}
            label={t('dashboard.activeInjuries')}
            tint={colors.tintRed}
            fg={colors.red}
            loading={isLoading}
          />
          <StatPill
            value={data?.inTherapy ?? '—'}
            label={t('dashboard.inTherapy')}
            tint={colors.tintBlue}
            fg={colors.blueDeep}
            loading={isLoading}
          />
          <StatPill
            value={data ? t('dashboard.daysShort', { value: data.avgRecovery }) : '—'}
            label={t('dashboard.avgRecovery')}
            tint={colors.tintGold}
            fg={colors.accentInk}
            loading={isLoading}
          />
        </StatPills>
      )}
      {isLoading && <Skeleton width="60%" height={scale(15)} style={styles.most} />}
      {top && (
        <View style={styles.most}>
          <Icon name="info" size={scale(15)} color={colors.faint} />
          <Text size="caption" color={colors.muted} style={styles.words}>
            {t('dashboard.mostAffectedSport', { sport: top.name, count: top.count })}
          </Text>
        </View>
      )}
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  failure: { marginTop: scale(12) },
  most: { flexDirection: 'row', alignItems: 'center', gap: scale(6), marginTop: scale(10) },
  words: { flex: 1 },
}));
