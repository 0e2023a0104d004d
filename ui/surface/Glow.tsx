import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, RadialGradient, Stop } from 'react-native-svg';

import { colors } from '@/theme';

interface Props {
  size: number;
  color?: string;
  /** Opacity by distance: 0 is the centre, 1 the edge. */
  stops?: readonly (readonly [offset: number, opacity: number])[];
  style?: StyleProp<ViewStyle>;
}

const SOFT = [
  [0, 0.4],
  [0.66, 0],
] as const;

/** A round, soft light: golden, unless its place has a colour of its own. */
export function Glow({ size, color = colors.gold, stops = SOFT, style }: Props) {
  const light = useId();
  return (
    <View aria-hidden style={[styles.glow, style]}>
      <Svg width={size} height={size}>
        <RadialGradient id={light} cx="50%" cy="50%" r="50%">
          {stops.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </RadialGradient>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${light})`} />
      </Svg>
    </View>
  );
}

/** Behind the lower end corner of a hero. */
export const HeroGlow = () => <Glow size={220} style={styles.corner} />;

const styles = StyleSheet.create({
  glow: { pointerEvents: 'none' },
  corner: { position: 'absolute', bottom: -90, end: -60 },
});
