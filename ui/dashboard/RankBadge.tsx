/*
 * Draws a small badge with a row's place in a ranking. The first three places have metal colours
 * of their own, and the others share one look, which `strong` makes darker. The index counts from
 * 0 and the text from 1, so index 1 is silver and reads "#2", or "2" when plain.
 */
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

function rankColors(index: number, strong: boolean): { background: string; color: string } {
  switch (index) {
    case 0:
      return { background: colors.gold, color: colors.navy };
    case 1:
      return { background: colors.silver, color: colors.navy };
    case 2:
      return { background: colors.bronze, color: colors.onBrand };
    default:
      // Reached only from index 3 on, so `strong` changes nothing for the first three.
      return strong
        ? { background: colors.navy, color: colors.onBrand }
        : { background: colors.tintNeutral, color: colors.muted };
  }
}

interface Props {
  /** 0 is the first. */
  index: number;
  /** "2" in place of "#2". */
  plain?: boolean;
  /** Places behind the third stand out too. */
  strong?: boolean;
}

/** The place of a row in its ranking. */
export function RankBadge({ index, plain = false, strong = false }: Props) {
  const { background, color } = rankColors(index, strong);
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Text size={scale(11)} weight="extrabold" color={color}>
        {`${plain ? '' : '#'}${index + 1}`}
      </Text>
    </View>
  );
}

/**
 * A minimum width and not a fixed one: single figures get badges of the same size, and a longer
 * place such as "#100" can widen its own.
 */
const styles = themedStyleSheet(() => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(28),
    height: scale(26),
    paddingHorizontal: scale(5),
    borderRadius: radius.sm,
  },
}));
