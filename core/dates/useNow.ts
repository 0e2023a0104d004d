import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

const MINUTE = 60_000;

/** The present minute, for what changes with the hour: a match that has begun can be scored. */
export function useNow(): Date {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const tick = () => setNow(new Date());
    const timer = setInterval(tick, MINUTE);
    // A phone's timers rest with the app.
    const forget = onAppStateChange((state) => {
      if (state === 'active') tick();
    });
    return () => {
      clearInterval(timer);
      forget();
    };
  }, []);
  return now;
}
