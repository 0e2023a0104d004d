import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { AnimatedStyle } from 'react-native-reanimated';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

import { brandAssets, colors } from '@/theme';
import { Picture } from '@/ui/base/Picture';

type Moving = StyleProp<AnimatedStyle<ViewStyle>>;

interface Props {
  size: number;
  outer: Moving;
  inner: Moving;
  crest?: Moving;
}

/** The club's crest inside two arcs. Whoever draws it says how they move. */
export function LoaderMark({ size, outer, inner, crest }: Props) {
  const stroke = Math.max(1.5, size * 0.055);
  const radius = size / 2 - stroke;
  return (
    <View style={[styles.mark, { width: size, height: size }]}>
      <Animated.View style={[StyleSheet.absoluteFill, outer]}>
        <Arc size={size} radius={radius} stroke={stroke} sweep={132} color={colors.gold} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, inner]}>
        <Arc
          size={size}
          radius={radius - Math.max(3.5, size * 0.13)}
          stroke={stroke * 0.8}
          sweep={100}
          color={colors.brandInk}
        />
      </Animated.View>
      <Animated.View style={crest}>
        <Picture
          source={brandAssets.crest}
          contentFit="contain"
          style={{ width: size * 0.52, height: size * 0.52 }}
        />
      </Animated.View>
    </View>
  );
}

interface ArcProps {
  size: number;
  radius: number;
  stroke: number;
  /** In degrees, clockwise from the top. */
  sweep: number;
  color: string;
}

function Arc({ size, radius, stroke, sweep, color }: ArcProps) {
  const shade = useId();
  const middle = size / 2;
  const angle = (sweep * Math.PI) / 180;
  const end = `${middle + radius * Math.sin(angle)} ${middle - radius * Math.cos(angle)}`;
  const [low, high] = [middle - radius, middle + radius];
  return (
    <Svg width={size} height={size}>
      <LinearGradient id={shade} gradientUnits="userSpaceOnUse" x1={low} y1={high} x2={high} y2={low}>
        <Stop offset={0} stopColor={color} stopOpacity={0} />
        <Stop offset={0.5} stopColor={color} stopOpacity={0.9} />
        <Stop offset={1} stopColor={color} stopOpacity={0} />
      </LinearGradient>
      <Path
        d={`M ${middle} ${low} A ${radius} ${radius} 0 0 1 ${end}`}
        stroke={`url(#${shade})`}
        strokeWidth={stroke}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center' },
});
