/*
 * Floats a small pill with one line of text near the top of the screen, over whatever is there.
 * The outer component sees to place and motion, the inner one to how each tone looks.
 * `GlobalBusyIndicator` keeps the last content while `leaving` is set and drops it in `onGone`, so
 * the pill still has its words while it fades.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { liftAboveDialogs } from '@/platform/aboveDialogs';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useFade } from '@/ui/base/useFade';
import { BrandLoader } from '@/ui/screen/BrandLoader';

/**
 * Comes in slowing down and goes out speeding up.
 */
const FADE = {
  enter: { duration: 180, easing: Easing.out(Easing.quad) },
  leave: { duration: 220, easing: Easing.in(Easing.quad) },
};

export interface PillContent {
  /**
   * "done" and "fail" are also names of styles below, so a new tone needs a style of that name or
   * an exception like the one for "busy".
   */
  tone: 'busy' | 'done' | 'fail';
  text: string;
}

interface FloatingPillProps extends PillContent {
  /** It fades as it was: a failure must not turn into a tick on its way out. */
  leaving: boolean;
  /**
   * The caller should stop rendering the pill here, not when it sets `leaving`, or there would be
   * no fade to see.
   */
  onGone: () => void;
}

export function FloatingPill({ leaving, onGone, ...content }: FloatingPillProps) {
  const { top } = useSafeAreaInsets();
  const shown = useFade(leaving, onGone, FADE);
  // One value drives both: at 0.5 the pill is half opaque and 9 above its place, at 1 it is opaque
  // and in place.
  const sliding = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: -18 * (1 - shown.get()) }],
  }));
  // The layer spans the screen but takes no touches, so what lies under it can still be used.
  return (
    <View ref={liftAboveDialogs} style={[styles.layer, { paddingTop: top + 8 }]}>
      <Animated.View style={sliding}>
        <Pill {...content} />
      </Animated.View>
    </View>
  );
}

function Pill({ tone, text }: PillContent) {
  // "busy" has no style of its own and keeps the plain surface and border.
  return (
    <View style={[styles.pill, tone !== 'busy' && styles[tone]]}>
      {tone === 'busy' && <BrandLoader size={26} />}
      {tone === 'done' && <Icon name="check_circle" size={20} color={colors.greenDeep} />}
      {tone === 'fail' && <Icon name="error_outline" size={20} color={colors.red} />}
      <Text weight="extrabold" size="small" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    // What a browser lifts above its dialogs would be as small as the pill, and cut its shadow.
    width: '100%',
    overflow: 'visible',
    alignItems: 'center',
    paddingHorizontal: 18,
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingVertical: 6,
    paddingStart: 8,
    paddingEnd: 16,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  done: { borderColor: palette.green, backgroundColor: palette.tintGreen },
  fail: { borderColor: palette.red, backgroundColor: palette.tintRed },
  text: { flexShrink: 1 },
}));
