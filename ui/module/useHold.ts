import { useEffect, useRef, useState } from 'react';
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export const ROW_LONG_PRESS_MS = 420;
/** A tap shows nothing of all this. */
const UNSEEN = 160;
const POP = { up: 80, down: 100, shown: 260 };

/** Pictures how long a row has to be held: full when the long press fires, then a small pop. */
export function useHold(onLongPress?: () => void) {
  const held = useSharedValue(0);
  const [holding, setHolding] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const after = (delay: number, task: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(task, delay);
  };
  const end = () => {
    clearTimeout(timer.current);
    setHolding(false);
    held.set(withTiming(0, { duration: 150, easing: Easing.out(Easing.quad) }));
  };
  const begin = () =>
    after(UNSEEN, () => {
      setHolding(true);
      held.set(withTiming(1, { duration: ROW_LONG_PRESS_MS - UNSEEN, easing: Easing.linear }));
    });
  const fire = () => {
    held.set(withSequence(withTiming(1.2, { duration: POP.up }), withTiming(1, { duration: POP.down })));
    after(POP.shown, end);
    onLongPress?.();
  };

  return {
    holding,
    handlers: {
      onPressIn: onLongPress && begin,
      onPressOut: onLongPress && end,
      // Also without actions, so that a long touch is never taken for a tap.
      onLongPress: onLongPress ? fire : () => {},
    },
    size: useAnimatedStyle(() => ({
      transform: [{ scale: interpolate(held.get(), [0, 1, 1.2], [1, 0.985, 1], 'clamp') }],
    })),
    ring: useAnimatedStyle(() => ({ opacity: Math.min(held.get(), 1) })),
    fill: useAnimatedStyle(() => ({ width: `${Math.min(held.get(), 1) * 100}%` as const })),
  };
}
