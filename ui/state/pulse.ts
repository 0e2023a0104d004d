import { useEffect } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { cancelAnimation, Easing, makeMutable, withRepeat, withTiming } from 'react-native-reanimated';

import { useScreenInView } from '@/core/screenInView';

// One clock for every skeleton: a long list of placeholders costs one animation.
const pulse = makeMutable(0);
let users = 0;

function join() {
  users += 1;
  if (users === 1) {
    pulse.set(withRepeat(withTiming(1, { duration: 780, easing: Easing.inOut(Easing.quad) }), -1, true));
  }
  return leave;
}

function leave() {
  users -= 1;
  if (users > 0) return;
  cancelAnimation(pulse);
  pulse.set(0);
}

/** Runs between 0 and 1 and back for as long as anybody can see it: also a screen that was left may still wait. */
export function usePulse(): SharedValue<number> {
  const inView = useScreenInView();
  useEffect(() => (inView ? join() : undefined), [inView]);
  return pulse;
}
