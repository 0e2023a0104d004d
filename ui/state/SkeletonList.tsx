/*
 * Draws placeholder rows for a list that is still loading. SkeletonList repeats SkeletonRow, which
 * builds a tile and two bars out of Skeleton and hands its tone on to each. The label goes on the
 * outer View alone and the boxes inside get none, so a screen reader meets one progress bar and
 * not three for each row.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { radius, spacing, themedStyleSheet } from '@/theme';

import { loading, Skeleton } from './Skeleton';
import type { SkeletonTone } from './Skeleton';

interface RowProps {
  tone?: SkeletonTone;
  style?: StyleProp<ViewStyle>;
}

export function SkeletonRow({ tone, style }: RowProps) {
  return (
    <View style={[styles.row, style]}>
      <Skeleton width={34} height={34} rounded={10} tone={tone} />
      <View style={styles.bars}>
        <Skeleton width="58%" height={11} tone={tone} />
        <Skeleton width="34%" height={9} tone={tone} />
      </View>
    </View>
  );
}

interface ListProps extends RowProps {
  rows?: number;
  gap?: number;
  label?: string;
}

/**
 * Without a label the spread of null adds no props, and the list is only drawn.
 */
export function SkeletonList({ rows = 3, gap = spacing.sm, tone, label, style }: ListProps) {
  return (
    <View {...(label ? loading(label) : null)} style={[{ gap }, style]}>
      {Array.from({ length: rows }, (_, row) => (
        <SkeletonRow key={row} tone={tone} />
      ))}
    </View>
  );
}

const styles = themedStyleSheet((colors, shadows) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: colors.borderSoft,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  bars: { flex: 1, gap: 8 },
}));
