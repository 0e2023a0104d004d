import type { ViewStyle } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { useScreenInView } from '@/core/screenInView';
import { cubicBezier, useReducedMotion } from '@/platform/motion';

const SINE = cubicBezier(0.37, 0, 0.63, 1);

export type Motion = CSSAnimationProperties<ViewStyle>;
export type Keyframe = Pick<ViewStyle, 'opacity' | 'transform'>;

/** Back and forth between two states for as long as it is shown. */
export const breathing = (from: Keyframe, to: Keyframe, duration: number): Motion => ({
  animationName: { from, to },
  animationDuration: duration,
  animationTimingFunction: SINE,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
});

/** The animation while it can be seen, or nothing for those who have asked their system for less movement. */
export function useMotion(motion: Motion): Motion | undefined {
  const still = useReducedMotion();
  return useScreenInView() && !still ? motion : undefined;
}
