/*
 * Shows a short message that rises, stays and fades. The useToast hook holds the message and
 * clears it by a timer, while InboxToast plays the movement; the two run side by side without
 * telling each other, so they agree only through the shared durations.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { DashedRing } from '@/ui/surface/DashedRing';

/**
 * In milliseconds. STAY includes ENTER: the toast rises until 220, holds until 2400 and has faded
 * at 2600, which is when the timer takes it away.
 */
const ENTER = 220;
const STAY = 2400;
const LEAVE = 200;

interface Toast {
  text: string;
  icon: IconName;
}

/** What there is to say for a moment. Each call starts the time anew. */
export function useToast() {
  const [toast, setToast] = useState<Toast>();
  // A new toast first clears the timer of the one before, which would otherwise cut the new one
  // short.
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), STAY + LEAVE);
    return () => clearTimeout(timer);
  }, [toast]);
  // Each call makes a new object, so even the same text twice runs the effects again.
  const show = (text: string, icon: IconName = 'done_all') => setToast({ text, icon });
  return [toast, show] as const;
}

export function InboxToast({ toast }: { toast: Toast }) {
  const { bottom } = useSafeAreaInsets();
  const shown = useSharedValue(0);
  // Setting a new sequence replaces the running one and goes on from the present value, so a toast
  // already in full view doesn't jump back down.
  useEffect(() => {
    const leave = withDelay(STAY - ENTER, withTiming(0, { duration: LEAVE }));
    shown.set(withSequence(withTiming(1, { duration: ENTER }), leave));
  }, [toast, shown]);
  // At 0 the toast is clear and 14 lower, at 0.5 it is 7 lower, at 1 it is in place.
  const rising = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 14 * (1 - shown.get()) }],
  }));
  useAnnouncement(toast.text);
  return (
    <Animated.View style={[styles.toast, { bottom: bottom + 28 }, rising]}>
      <View style={styles.mark}>
        <DashedRing size={30} beads={7} />
        <Icon name={toast.icon} size={15} color={colors.gold} />
      </View>
      <Text size="small" weight="bold" color={colors.onBrand} style={styles.text}>
        {toast.text}
      </Text>
    </Animated.View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  toast: {
    position: 'absolute',
    start: 22,
    end: 22,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 10,
    paddingVertical: 9,
    paddingStart: 10,
    paddingEnd: 18,
    borderRadius: radius.pill,
    backgroundColor: palette.navyDeep,
    pointerEvents: 'none',
    ...shadows.lifted,
  },
  mark: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
}));
