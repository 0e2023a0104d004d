import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

import { breathing, Moving, useMotion } from '@/shell/uiKit';

import { useFlameRamp } from './useFlameRamp';

const OUTER =
  'M50 2C38 20 22 34 22 66C22 96 35 118 50 118C65 118 78 96 78 66C78 52 73 44 69 37C70 46 65 52 61 52' +
  'C55 52 53 44 56 35C59 24 55 14 50 8C51 17 48 23 45 28C42 33 42 33 50 20Z';
const INNER =
  'M50 62C43 72 39 79 39 89C39 100 45 108 50 108C55 108 61 100 61 89C61 83 59 79 57 76' +
  'C57 79 55 81 54 81C51 81 51 78 52 75C53 70 51 66 50 62Z';

const SWAY = breathing(
  { transform: [{ rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
  { transform: [{ rotate: '0.8deg' }, { scaleX: 0.97 }, { scaleY: 1.04 }] },
  1000,
);

interface Props {
  width: number;
  height?: number;
  dim?: boolean;
  /** Stretches and leans as if in a light wind. */
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Flame({ width, height: given, dim = false, animated = false, style }: Props) {
  const height = given ?? Math.round(width * 1.22);
  const id = useId();
  const ramp = useFlameRamp();
  const sway = useMotion(SWAY);
  return (
    <Moving aria-hidden style={[styles.root, dim && styles.dim, style]} motion={animated ? sway : undefined}>
      <Svg width={width} height={height} viewBox="0 0 100 122">
        <LinearGradient id={`${id}outer`} x1="20%" y1="0%" x2="80%" y2="100%">
          <Stop offset={0} stopColor={ramp.top} />
          <Stop offset={0.55} stopColor={ramp.mid} />
          <Stop offset={1} stopColor={ramp.bottom} />
        </LinearGradient>
        <LinearGradient id={`${id}inner`} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset={0} stopColor={ramp.core} />
          <Stop offset={1} stopColor={ramp.inner} />
        </LinearGradient>
        <Path d={OUTER} fill={`url(#${id}outer)`} />
        <Path d={INNER} fill={`url(#${id}inner)`} />
      </Svg>
    </Moving>
  );
}

const styles = StyleSheet.create({
  // It sways on its foot.
  root: { transformOrigin: 'bottom' },
  dim: { opacity: 0.35 },
});
