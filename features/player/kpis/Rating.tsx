import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, ProgressBar, Text, toneColors } from '@/shell/uiKit';
import type { ToneColors } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { PlayerKpi } from './records';

/** From low through middling to good. */
export function ratingLook(percent: number): ToneColors {
  if (percent <= 40) return toneColors('negative');
  return toneColors(percent <= 60 ? 'warning' : 'positive');
}

const MOST_STARS = 5;

export function Rating({ kpi }: { kpi: PlayerKpi }) {
  const { t } = useTranslation();
  const { rated, score, scoreValue, maxScore, percent } = kpi;
  if (!rated) return <Text color={colors.muted}>{t('athletes.kpi.notEvaluated')}</Text>;
  const { color: ink } = ratingLook(percent);
  const stars = maxScore <= MOST_STARS ? Math.floor(maxScore) : 0;
  return (
    <View style={styles.rating}>
      {/* One text, so that it reads "3 / 5" in Arabic too. */}
      <Text size="display" weight="extrabold" color={ink}>
        {score}
        {maxScore > 0 && (
          <Text size="title" weight="bold" color={colors.muted}>
            {` / ${maxScore}`}
          </Text>
        )}
      </Text>
      {stars > 0 && (
        <View style={styles.stars}>
          {Array.from({ length: stars }, (_, index) => (
            <Icon
              key={index}
              name="star"
              size={22}
              // Half a star is none yet.
              color={index + 1 <= scoreValue ? ink : colors.borderStrong}
            />
          ))}
        </View>
      )}
      <ProgressBar pct={percent} color={ink} height={7} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  rating: { gap: 8, marginBottom: 8 },
  stars: { flexDirection: 'row', gap: 6 },
}));
