import { Pressable, View } from 'react-native';

import { PKM_LOW_SCORE, PKM_MAX_SCORE, PKM_MID_SCORE } from '@/data/scores/records';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Icon, Text, toneColors } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

const SCORES = Array.from({ length: PKM_MAX_SCORE }, (_, index) => index + 1);

interface Props {
  name: string;
  /** 0 for none. */
  score: number;
  disabled: boolean;
  onRate: (score: number) => void;
}

export function StarRow({ name, score, disabled, onRate }: Props) {
  const { t } = useTranslation();
  const tone = toneColors(toneOf(score));
  return (
    <View style={[styles.row, disabled && styles.off]}>
      {SCORES.map((value) => {
        const filled = value <= score;
        const ink = filled ? tone.color : colors.muted;
        return (
          <Pressable
            key={value}
            onPress={() => onRate(value)}
            disabled={disabled}
            accessibilityRole="button"
            aria-disabled={disabled}
            accessibilityLabel={
              value === score
                ? t('sports.teamDetail.a11yRemoveRating', { name })
                : t('sports.teamDetail.a11yRate', { name, score: value })
            }
            {...chosenState(value === score)}
            style={({ pressed }) => [
              styles.star,
              filled && { backgroundColor: tone.background, borderColor: tone.background },
              pressed && styles.pressed,
            ]}
          >
            <Icon name={filled ? 'star' : 'star_border'} size={20} color={ink} />
            <Text align="center" size="caption" weight="extrabold" color={ink}>
              {value}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

function toneOf(score: number) {
  if (score <= PKM_LOW_SCORE) return 'negative';
  return score <= PKM_MID_SCORE ? 'warning' : 'positive';
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 6 },
  star: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    minHeight: 48,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  off: { opacity: 0.42 },
  pressed: { opacity: 0.6 },
}));
