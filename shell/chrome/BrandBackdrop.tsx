import { useIsFocused } from 'expo-router';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';

import { activeAppearance, brandAssets } from '@/theme';
import { ACTIVE_BRAND_ID } from '@/theme/brands';
import { Picture } from '@/ui/base/Picture';

import { useReduceMotion } from './useReduceMotion';

const CLOCKWISE = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const BACKWARDS = { from: { transform: [{ rotate: '360deg' }] }, to: { transform: [{ rotate: '0deg' }] } };

/** Two faint crests behind every page, turning so slowly that one only notices that it lives. */
export default function BrandBackdrop({ intensity = 1 }: { intensity?: number }) {
  const { width } = useWindowDimensions();
  const side = Math.round(width * 0.62);
  const away = -Math.round(side * 0.34);
  const opacity = (activeAppearance() === 'dark' ? 0.07 : 0.055) * intensity;
  const still = useReduceMotion() || ACTIVE_BRAND_ID === 'ostrevel';
  const seen = useIsFocused();

  const crest = (turn: CSSAnimationKeyframes, duration: number, corner: object) => (
    <Animated.View
      style={[
        styles.crest,
        corner,
        { width: side, height: side, opacity },
        !still && {
          animationName: turn,
          animationDuration: duration,
          animationTimingFunction: 'linear',
          animationIterationCount: 'infinite',
          animationPlayState: seen ? 'running' : 'paused',
        },
      ]}
    >
      <Picture source={brandAssets.crest} contentFit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
  return (
    <View aria-hidden style={styles.backdrop}>
      {crest(CLOCKWISE, 45_000, { top: away, end: away })}
      {crest(BACKWARDS, 60_000, { bottom: away, start: away })}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  crest: { position: 'absolute' },
});
