import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { SEVERITIES } from '../values';
import type { AlertStats } from './records';

/** The alerts of the whole club, beside which the list shows a part. */
export function StatsStrip({ stats }: { stats: AlertStats | undefined }) {
  const { t } = useTranslation();
  if (!stats) return null;
  const dots = { high: colors.red, medium: colors.orange, low: colors.blueDeep };
  return (
    <View style={styles.strip}>
      {SEVERITIES.map((severity) => (
        <View key={severity} style={styles.one}>
          <View style={[styles.dot, { backgroundColor: dots[severity] }]} />
          <Text size="small" color={colors.inkSoft}>
            <Text size="small" weight="extrabold">
              {stats[severity]}
            </Text>
            {` ${t(`coachEvaluations.severity.${severity}`)}`}
          </Text>
        </View>
      ))}
      <Text size="small" align="end" color={colors.muted} style={styles.total}>
        {t('coachEvaluations.anomalies.alerts.clubTotal', { count: stats.total })}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  strip: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 6 },
  one: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  total: { flexGrow: 1 },
}));
