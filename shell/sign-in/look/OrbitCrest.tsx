import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { breathing, useMotion } from '@/ui/base/motion';
import type { Motion } from '@/ui/base/motion';
import { Moving } from '@/ui/base/Moving';
import { Glow } from '@/ui/surface/Glow';

import { authTheme } from './authTheme';
import { BrandMark } from './BrandMark';

const FLOAT = breathing({ transform: [{ translateY: 0 }] }, { transform: [{ translateY: -9 }] }, 3250);
const ORBIT: Motion = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 14_000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

const BLOOM = [
  [0, 0.34],
  [0.68, 0],
] as const;

/** The brand's mark, floating inside a ring that light runs around. */
export function OrbitCrest({ size = 186 }: { size?: number }) {
  const inner = size - 44;
  return (
    <Moving style={[styles.box, { width: size, height: size }]} motion={useMotion(FLOAT)}>
      <View aria-hidden style={styles.layer}>
        <Glow size={150} color={authTheme.glowGold} stops={BLOOM} />
      </View>
      <View style={styles.layer}>
        <View style={[styles.ring, { width: inner, height: inner, borderRadius: inner / 2 }]} />
      </View>
      <Moving aria-hidden style={styles.layer} motion={useMotion(ORBIT)}>
        <Svg width={size} height={size}>
          <Arc size={size} from={0} to={132} color={authTheme.gold} peak={0.72} />
          <Arc size={size} from={250} to={350} color={authTheme.white} peak={0.2} />
        </Svg>
      </Moving>
      <BrandMark size={132} />
    </Moving>
  );
}

interface FittingProps {
  size?: number;
  /** What everything else on the screen takes of its height. */
  others: number;
}

/** On a low screen the crest gives way, so that the ways on stay in sight. */
export function FittingCrest({ size = 186, others }: FittingProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const scale = Math.min(1, Math.max(0.55, (height - top - bottom - others) / size));
  return (
    <View style={{ margin: (size * (scale - 1)) / 2, transform: [{ scale }] }}>
      <OrbitCrest size={size} />
    </View>
  );
}

interface ArcProps {
  size: number;
  /** In degrees, clockwise from the top. */
  from: number;
  to: number;
  color: string;
  /** The opacity in its middle; both ends fade to nothing. */
  peak: number;
}

function Arc({ size, from, to, color, peak }: ArcProps) {
  const shade = useId();
  const width = size * 0.0192;
  const radius = (size - width) / 2 - 0.4;
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return [size / 2 + radius * Math.sin(angle), size / 2 - radius * Math.cos(angle)] as const;
  };
  const [x1, y1] = pointAt(from);
  const [x2, y2] = pointAt(to);
  return (
    <>
      <Defs>
        <LinearGradient id={shade} gradientUnits="userSpaceOnUse" x1={x1} y1={y1} x2={x2} y2={y2}>
          <Stop offset={0} stopColor={color} stopOpacity={0} />
          <Stop offset={0.5} stopColor={color} stopOpacity={peak} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path
        d={`M ${x1} ${y1} A ${radius} ${radius} 0 0 1 ${x2} ${y2}`}
        stroke={`url(#${shade})`}
        strokeWidth={width}
        fill="none"
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 1, borderColor: authTheme.gold, opacity: 0.16 },
});
