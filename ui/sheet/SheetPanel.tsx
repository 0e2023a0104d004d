/*
 * Draws the body of a bottom sheet, with a handle on top, and slides it up once when it mounts.
 * The shared value `offset` carries the motion: the effect starts it, and the animated style turns
 * it into a shift.
 */
import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { spacing, themedStyleSheet } from '@/theme';

import { useSheetBottomInset } from './insets';

interface SheetPanelProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * How far down the panel starts. One that is taller, say 500, has its top 80 in view from the
 * first frame.
 */
const BELOW = 420;
const rise = { duration: 320, easing: Easing.out(Easing.cubic) };

/** The panel of a bottom sheet rises from below. */
export function SheetPanel({ style, children }: SheetPanelProps) {
  const bottomInset = useSheetBottomInset();
  const offset = useSharedValue(BELOW);
  // `offset` stays the same object between renders, so a new render doesn't start the rise again.
  useEffect(() => offset.set(withTiming(0, rise)), [offset]);

  // `style` follows this one in the list, so a `transform` given there would replace the slide.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View style={[styles.panel, { paddingBottom: spacing.xxl + bottomInset }, moved, style]}>
      <View style={styles.handle} />
      {children}
    </Animated.View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  panel: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: spacing.xl,
    borderTopStartRadius: 26,
    borderTopEndRadius: 26,
    backgroundColor: palette.surface,
    ...shadows.nav,
  },
  handle: {
    alignSelf: 'center',
    width: 42,
    height: 4,
    marginTop: 10,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: palette.gold,
  },
}));
