import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { FigureBar, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { ratingLook } from './Rating';
import { scoreLabel, scorePct } from './records';
import type { RatedMetric } from './records';

export function MetricRow({ metric }: { metric: RatedMetric }) {
  const { t } = useTranslation();
  const { name, score, scoreValue, maxScore, date } = metric;
  // A figure out of nobody knows how much is no share.
  const percent = score && maxScore > 0 ? scorePct(scoreValue, maxScore) : null;
  return (
    <View style={{ gap: 4, marginTop: 12 }}>
      <FigureBar
        label={name || t('player.kpis.metric')}
        value={percent}
        text={score ? scoreLabel(metric) : '—'}
        color={ratingLook(percent ?? 0).color}
      />
      {date !== '' && (
        <Text size="caption" color={colors.muted}>
          {longDate(date)}
        </Text>
      )}
    </View>
  );
}
