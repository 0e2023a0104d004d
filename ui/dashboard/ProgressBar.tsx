import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { colors, radius } from '@/theme';

export interface ProgressBarProps {
  /** 0 to 100. */
  pct: number;
  color?: string;
  track?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Drawn only: the figure that it pictures stands beside it, where everybody can read it. */
export function ProgressBar({
  pct,
  color = colors.gold,
  track = colors.border,
  height = 6,
  style,
}: ProgressBarProps) {
  const width = `${Math.min(Math.max(pct, 0), 100)}%` as const;
  return (
    <View style={[{ height, overflow: 'hidden', borderRadius: radius.pill, backgroundColor: track }, style]}>
      <View style={{ width, height: '100%', borderRadius: radius.pill, backgroundColor: color }} />
    </View>
  );
}
