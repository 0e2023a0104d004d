import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { cubicBezier, useReducedMotion } from '@/platform/motion';
import { startPictureShows } from '@/platform/startPicture';
import type { Motion } from '@/ui/base/motion';
import { Moving } from '@/ui/base/Moving';

// Keyframes run without the script thread, which is busy while the first screen appears.

const CUBIC_OUT = cubicBezier(0.33, 1, 0.68, 1);

/** The style of an element that fades in while it rises into place. */
export function useEntrance(delay = 0, duration = 600, rise = 16): Motion | undefined {
  const still = useReducedMotion();
  const [arrived, setArrived] = useState(() => still || startPictureShows());
  // A browser would play it again whenever a screen comes back from behind another one.
  useEffect(() => {
    const timer = setTimeout(() => setArrived(true), delay + duration);
    return () => clearTimeout(timer);
  }, [delay, duration]);
  if (arrived) return undefined;
  return {
    animationName: { from: { opacity: 0, transform: [{ translateY: rise }] } },
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: CUBIC_OUT,
    animationFillMode: 'backwards',
  };
}

interface RiseProps {
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Rise({ delay, style, children }: RiseProps) {
  return (
    <Moving style={style} motion={useEntrance(delay)}>
      {children}
    </Moving>
  );
}
