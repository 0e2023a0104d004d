import { useLayoutEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native';

import { useScreenInView } from '@/core/screenInView';
import { useReducedMotion } from '@/platform/motion';

const STEPS = [{ opacity: 0.4 }, { opacity: 1 }];
const PACE = {
  duration: 780,
  easing: 'cubic-bezier(0.45, 0, 0.55, 1)',
  direction: 'alternate',
  iterations: Infinity,
} as const;

/** When the first of those that pulse began, and how many there are. */
let start: CSSNumberish | null = null;
let shown = 0;

/**
 * A view that fades and comes back, in step with all others. A browser does so by itself once it has been told, while the
 * page is busy with what will stand there.
 */
export function Pulsing({ style, ...view }: ViewProps) {
  const box = useRef<View>(null);
  const still = useReducedMotion();
  const moves = useScreenInView() && !still;
  useLayoutEffect(() => {
    if (!moves) return;
    if (shown === 0) start = document.timeline.currentTime;
    shown += 1;
    const pulse = (box.current as unknown as HTMLElement).animate(STEPS, PACE);
    pulse.startTime = start;
    return () => {
      shown -= 1;
      pulse.cancel();
    };
  }, [moves]);
  return <View ref={box} {...view} style={[style, { opacity: 0.4 }]} />;
}
