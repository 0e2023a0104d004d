import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

const MINUTE = 60_000;

/** Calls each minute while the app is in view, and when it comes back: a phone's timers rest with it. */
export function eachMinute(tick: () => void): () => void {
  const timer = setInterval(tick, MINUTE);
  const forget = onAppStateChange((state) => {
    if (state === 'active') tick();
  });
  return () => {
    clearInterval(timer);
    forget();
  };
}

/** The present minute, for what changes with the hour: a match that has begun can be scored. */
export function useNow(): Date {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => eachMinute(() => setNow(new Date())), []);
  return now;
}
