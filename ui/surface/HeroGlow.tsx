import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, RadialGradient, Stop } from 'react-native-svg';

import { colors } from '@/theme';

interface Props {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A soft golden light, placed by its style. */
export function HeroGlow({ size = 170, style }: Props) {
  return <Glow size={size} strength={0.4} reach={0.66} style={style} />;
}

interface GlowProps {
  size: number;
  /** The opacity in the centre. */
  strength: number;
  /** Where it has faded to nothing, as a part of the radius. */
  reach: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Glow({ size, strength, reach, color = colors.gold, style }: GlowProps) {
  const light = useId();
  return (
    <View aria-hidden style={[styles.glow, style]}>
      <Svg width={size} height={size}>
        <RadialGradient id={light} cx="50%" cy="50%" r="50%">
          <Stop offset={0} stopColor={color} stopOpacity={strength} />
          <Stop offset={reach} stopColor={color} stopOpacity={0} />
        </RadialGradient>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${light})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  glow: { position: 'absolute', pointerEvents: 'none' },
});
