/*
 * Stands in for text to come, with one Skeleton bar or a stack of them.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Skeleton } from './Skeleton';
import type { SkeletonTone } from './Skeleton';

interface Props {
  /** The size of the text to come. */
  size?: number;
  width?: DimensionValue;
  lines?: number;
  gap?: number;
  tone?: SkeletonTone;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export function SkeletonText({ size = 13, width = '100%', lines = 1, gap = 6, tone, label, style }: Props) {
  // A bar is a little lower than its text: size 13 gives 10.66, so 11.
  const bar = { height: Math.round(size * 0.82), tone };
  // Zero lines still draw one bar.
  if (lines <= 1) return <Skeleton {...bar} width={width} label={label} style={style} />;
  // The last bar is 62% wide whatever `width` says, and only the first carries the label, so it is
  // heard once.
  return (
    <View style={[{ gap }, style]}>
      {Array.from({ length: lines }, (_, line) => (
        <Skeleton
          key={line}
          {...bar}
          width={line === lines - 1 ? '62%' : width}
          label={line === 0 ? label : undefined}
        />
      ))}
    </View>
  );
}
