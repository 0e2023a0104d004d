import { useEffect, useEffectEvent } from 'react';
import type { SharedValue, WithTimingConfig } from 'react-native-reanimated';
import { useSharedValue, withTiming } from 'react-native-reanimated';

type Timing = WithTimingConfig & { duration: number };

/** Runs to 1 when something comes, and back to 0 when it leaves; then it has gone. */
export function useFade(
  leaving: boolean,
  onGone: () => void,
  { enter, leave }: { enter: Timing; leave: Timing },
): SharedValue<number> {
  const shown = useSharedValue(0);
  const gone = useEffectEvent(onGone);
  useEffect(() => {
    shown.set(withTiming(leaving ? 0 : 1, leaving ? leave : enter));
    if (!leaving) return;
    const timer = setTimeout(() => gone(), leave.duration);
    return () => clearTimeout(timer);
  }, [enter, leave, leaving, shown]);
  return shown;
}
