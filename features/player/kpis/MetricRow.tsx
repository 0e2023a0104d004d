import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { MetaLine, Pill, ProgressBar, Text, toneColors } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { ratingLook } from './Rating';
import { scorePct } from './records';
import type { RatedMetric } from './records';

export function MetricRow({ metric }: { metric: RatedMetric }) {
  const { t } = useTranslation();
  const { name, score, scoreValue, maxScore, date } = metric;
  const percent = scorePct(scoreValue, maxScore);
  // A figure out of nobody knows how much is no share.
  const isShare = score !== '' && maxScore > 0;
  const look = isShare ? ratingLook(percent) : toneColors('neutral');
  return (
    <View style={styles.metric}>
      <View style={styles.line}>
        <Text weight="bold" numberOfLines={2} style={styles.name}>
          {name || t('player.kpis.metric')}
        </Text>
        {score !== '' && <Pill {...look} label={maxScore > 0 ? `${score}/${maxScore}` : score} />}
      </View>
      {isShare && <ProgressBar pct={percent} color={look.color} />}
      {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  metric: { gap: 6, marginTop: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
}));
