import { View } from 'react-native';

import { Text, toneColors } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

import { formatScore, SCORE_SCALE, scoreTone } from './words';

interface Props {
  score: number | null;
  large?: boolean;
  /** Without what it is measured against. */
  bare?: boolean;
}

/** A score on the ground of what it means. */
export function ScorePlate({ score, large = false, bare = false }: Props) {
  const { color, background } = toneColors(scoreTone(score));
  return (
    <View style={[styles.plate, large && styles.large, { backgroundColor: background }]}>
      <Text size={large ? 'display' : 'heading'} weight="extrabold" color={color}>
        {/* Without the hair space the dash would run into the stroke. */}
        {score === null ? '—\u200A' : formatScore(score)}
        {!bare && (
          <Text size={large ? 'small' : 'micro'} weight="bold" color={color}>{`/${SCORE_SCALE}`}</Text>
        )}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  plate: { paddingVertical: 5, paddingHorizontal: 10, borderRadius: radius.md },
  large: { paddingVertical: 8, paddingHorizontal: 14, borderRadius: radius.lg },
}));
