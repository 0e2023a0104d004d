import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import { brandAssets } from '@/theme';
import { useThemeStore } from '@/theme/appearance';
import { clearThemeTransition } from '@/theme/themeTransition';
import type { ThemeTransition } from '@/theme/themeTransition';
import { Picture } from '@/ui/base/Picture';

const GROWTH = 260;
/** For the new screens to be shown, not only drawn. */
const TWO_FRAMES = 34;
const FADE = 190;

const growing = {
  animationName: { from: { transform: [{ scale: 0 }] } },
  animationDuration: GROWTH,
  animationTimingFunction: cubicBezier(0.22, 1, 0.36, 1),
} as const;
const appearing = {
  animationName: { from: { opacity: 0 }, '40%': { opacity: 0 } },
  animationDuration: GROWTH,
} as const;
const fading = {
  transitionProperty: 'opacity',
  transitionDuration: FADE,
  transitionTimingFunction: 'ease-out',
} as const;

// It takes every touch, so it goes by the clock: an animation may never tell that it has ended.
const STEPS = { growing: GROWTH, switched: TWO_FRAMES, fading: FADE };
type Step = keyof typeof STEPS;

/** The next appearance grows over the window as a circle, and behind it the screens are drawn anew. */
export function Reveal({ x, y, toColor, nextAppearance }: ThemeTransition) {
  const { width, height } = useWindowDimensions();
  const { setAppearance } = useThemeStore();
  const [step, setStep] = useState<Step>('growing');

  const advance = useEffectEvent(() => {
    if (step === 'growing') setAppearance(nextAppearance);
    if (step === 'fading') clearThemeTransition();
    else setStep(step === 'growing' ? 'switched' : 'fading');
  });
  useEffect(() => {
    const timer = setTimeout(() => advance(), STEPS[step]);
    return () => clearTimeout(timer);
  }, [step]);

  const reach = 1.02 * Math.hypot(Math.max(x, width - x), Math.max(y, height - y));
  const crest = 0.42 * Math.min(width, height);
  // From the middle, since a phone would count a distance from the left from the right in Arabic.
  const place = { transform: [{ translateX: x - width / 2 }, { translateY: y - height / 2 }] };
  const circle = {
    width: 2 * reach,
    height: 2 * reach,
    borderRadius: reach,
    backgroundColor: toColor,
  };
  return (
    <Animated.View
      aria-hidden
      onStartShouldSetResponder={() => true}
      style={[styles.window, fading, { opacity: step === 'fading' ? 0 : 1 }]}
    >
      <View style={[styles.middle, place]}>
        <Animated.View style={[styles.circle, circle, growing]} />
      </View>
      <Animated.View style={[styles.crest, appearing]}>
        <Picture source={brandAssets.crest} contentFit="contain" style={{ width: crest, height: crest }} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  circle: { flexShrink: 0 },
  crest: { opacity: 0.5 },
});
