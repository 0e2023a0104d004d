import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Legend, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { SEVERITIES } from '../values';
import type { AlertStats } from './records';

/** The alerts of the whole club, beside which the list shows a part. */
export function StatsStrip({ stats }: { stats: AlertStats }) {
  const { t } = useTranslation();
  const dots = { high: colors.red, medium: colors.orange, low: colors.blueDeep };
  return (
    <View style={styles.strip}>
      <Legend
        entries={SEVERITIES.map((severity) => ({
          label: t(`coachEvaluations.severity.${severity}`),
          mark: (
            <>
              <View style={[styles.dot, { backgroundColor: dots[severity] }]} />
              <Text size="caption" weight="extrabold">
                {stats[severity]}
              </Text>
            </>
          ),
        }))}
      />
      <Text size="caption" weight="semibold" color={colors.muted}>
        {t('coachEvaluations.anomalies.alerts.clubTotal', { count: stats.total })}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 14,
    rowGap: 5,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
}));
