import { View } from 'react-native';

import type { AnalyticsMonthPoint } from '@/data/evaluations/analytics';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { formatScore, rounded } from '@/features/evaluations/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, FieldLabel, NoteLine, Sparkline, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { monthName } from './monthName';

/** The average of each month that has one; the others are left out of the line. */
export function TrendCard({ months }: { months: readonly AnalyticsMonthPoint[] }) {
  const { t } = useTranslation();
  const scored = months.flatMap(({ value, ...month }) => (value === null ? [] : { ...month, value }));
  const [only] = scored;
  const sum = scored.reduce((total, { value }) => total + value, 0);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <FieldLabel flush required={false}>
            {t('coachEvaluations.analytics.yearAverage')}
          </FieldLabel>
          <Text size="small" color={colors.muted}>
            {t('coachEvaluations.analytics.scoredMonths', { count: scored.length })}
          </Text>
        </View>
        <ScorePlate large score={only ? rounded(sum / scored.length) : null} />
      </View>
      {scored.length > 1 && (
        <Sparkline
          id="coach-eval-trend"
          color={colors.gold}
          data={scored.map(({ value }) => value)}
          labels={scored.map((month) => monthName(month, t))}
        />
      )}
      {scored.length === 1 && only && (
        <NoteLine icon="show_chart">
          {t('coachEvaluations.analytics.singlePoint', {
            month: monthName(only, t),
            score: formatScore(only.value),
          })}
        </NoteLine>
      )}
      {!only && <NoteLine icon="show_chart">{t('coachEvaluations.analytics.noTrend')}</NoteLine>}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
}));
