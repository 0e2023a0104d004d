import { StyleSheet, View } from 'react-native';

import { breathing, Glow, Moving, scale, useMotion } from '@/shell/uiKit';
import type { Keyframe, Motion } from '@/shell/uiKit';

import { useFlameRamp } from './useFlameRamp';

const pulse = (dimmed: number) =>
  breathing(
    { opacity: 0.5 * dimmed, transform: [{ scale: 0.9 }] },
    { opacity: dimmed, transform: [{ scale: 1.3 }] },
    550,
  );
const PULSE = pulse(1);
const DIM_PULSE = pulse(0.35);

const LIGHT = [
  [0, 0.33],
  [0.7, 0],
] as const;

interface GlowProps {
  size: number;
  dim?: boolean;
}

/** The light behind a flame. */
export function FlameGlow({ size, dim = false }: GlowProps) {
  const { top } = useFlameRamp();
  const motion = useMotion(dim ? DIM_PULSE : PULSE);
  return (
    <Moving style={[styles.behind, { opacity: dim ? 0.25 : 0.75 }]} motion={motion}>
      <Glow size={size} color={top} stops={LIGHT} />
    </Moving>
  );
}

const RISE = 3400;

/** A spark waits, then rises and fades. The wait is part of every round, so that sparks drift out of step. */
function rising(delay: number): Motion {
  const round = delay + RISE;
  const frames: Record<string, Keyframe> = { '0%': stateOf(0) };
  for (const time of [0, 0.134, 0.3, 0.5, 0.75, 1]) {
    // It slows down as it rises.
    frames[`${((delay + time * RISE) / round) * 100}%`] = stateOf(1 - (1 - time) ** 2);
  }
  return {
    animationName: frames,
    animationDuration: round,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
}

const stateOf = (way: number): Keyframe => ({
  opacity: way < 0.25 ? way / 0.25 : (1 - way) / 0.75,
  transform: [{ translateY: scale(14) - way * scale(72) }, { scale: 0.6 + 0.4 * way }],
});

const SPARKS = [
  { start: '18%', size: scale(5), ink: 'mid', motion: rising(0) },
  { start: '44%', size: scale(7), ink: 'top', motion: rising(900) },
  { start: '66%', size: scale(4), ink: 'inner', motion: rising(1700) },
  { start: '80%', size: scale(5), ink: 'mid', motion: rising(2500) },
] as const;

interface EmbersProps {
  width: number;
  height: number;
}

/** Sparks that rise from a burning flame. */
export function Embers({ width, height }: EmbersProps) {
  return (
    <View aria-hidden style={[styles.sky, { width, height }]}>
      {SPARKS.map((spark) => (
        <Spark key={spark.start} {...spark} />
      ))}
    </View>
  );
}

function Spark({ start, size, ink, motion }: (typeof SPARKS)[number]) {
  const backgroundColor = useFlameRamp()[ink];
  const look = { start, width: size, height: size, borderRadius: size / 2, backgroundColor } as const;
  return <Moving style={[styles.spark, look]} motion={useMotion(motion)} />;
}

const styles = StyleSheet.create({
  behind: { position: 'absolute', pointerEvents: 'none' },
  sky: { position: 'absolute', top: 0, pointerEvents: 'none' },
  spark: { position: 'absolute', bottom: 0, opacity: 0 },
});
