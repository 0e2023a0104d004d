import { Moving } from '@/ui/base/Moving';

import type { TurningProps } from './Turning';

const turn = (degrees: number) => ({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: `${degrees}deg` }] },
});
const CLOCKWISE = turn(360);
const BACKWARDS = turn(-360);

/** Turns without end. A browser does so by itself once it has been told. */
export function Turning({ duration, backwards, turning, style, children }: TurningProps) {
  const motion = {
    animationName: backwards ? BACKWARDS : CLOCKWISE,
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
    animationPlayState: turning ? 'running' : 'paused',
  } as const;
  return (
    <Moving style={style} motion={motion}>
      {children}
    </Moving>
  );
}
