import { View } from 'react-native';

import type { AnalyticsMonthPoint } from '@/data/evaluations/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Eyebrow, MiniBars, NoteLine, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { monthName } from './monthName';

interface Props {
  year: number;
  months: readonly AnalyticsMonthPoint[];
}

export function VolumeCard({ year, months }: Props) {
  const { t } = useTranslation();
  const bars = months.map((month) => ({ label: monthName(month, t), value: month.value ?? 0 }));
  const total = bars.reduce((sum, { value }) => sum + value, 0);
  return (
    <>
      <Eyebrow label={t('coachEvaluations.analytics.volumeTitle')} />
      <Card style={styles.card}>
        <View style={styles.head}>
          <View style={styles.words}>
            <Text weight="extrabold">
              {t('coachEvaluations.analytics.volumeHeading', { year: String(year) })}
            </Text>
            <Text size="small" color={colors.muted}>
              {t('coachEvaluations.analytics.volumeHint')}
            </Text>
          </View>
          <Pill label={total} color={colors.accentInk} background={colors.tintGold} />
        </View>
        {total > 0 ? (
          <MiniBars data={bars} />
        ) : (
          <NoteLine icon="bar_chart">
            {t('coachEvaluations.analytics.noVolume', { year: String(year) })}
          </NoteLine>
        )}
      </Card>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
}));
