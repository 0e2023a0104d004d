import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { spacing, themedStyleSheet } from '@/theme';

import { useSheetBottomInset } from './insets';

interface SheetPanelProps {
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const BELOW = 420;
const rise = { duration: 320, easing: Easing.out(Easing.cubic) };
const settle = { duration: 200, easing: Easing.out(Easing.cubic) };
/** A pull this far, or this fast, closes the sheet. */
const FAR = 110;
const FAST = 700;

/** The panel of a bottom sheet: its handle follows the finger. */
export function SheetPanel({ onClose, style, children }: SheetPanelProps) {
  const bottomInset = useSheetBottomInset();
  const offset = useSharedValue(BELOW);
  useEffect(() => offset.set(withTiming(0, rise)), [offset]);

  const pull = Gesture.Pan()
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY < FAR && velocityY < FAST) {
        offset.set(withTiming(0, settle));
        return;
      }
      // Should the owner keep the sheet, it comes back.
      offset.set(withSequence(withTiming(translationY + BELOW, settle), withDelay(400, withTiming(0, rise))));
      scheduleOnRN(onClose);
    });

  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View style={[styles.panel, { paddingBottom: spacing.xxl + bottomInset }, moved, style]}>
      <GestureDetector gesture={pull}>
        <View style={styles.grip}>
          <View style={styles.handle} />
        </View>
      </GestureDetector>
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
  // Wider and higher than the handle shows, for a thumb.
  grip: {
    alignItems: 'center',
    marginHorizontal: -spacing.xl,
    paddingTop: 10,
    paddingBottom: 16,
  },
  handle: { width: 42, height: 4, borderRadius: 2, backgroundColor: palette.gold },
}));
