import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

import { localDay, todayIso } from './dateValues';
import type { IsoDate } from './dateValues';
import { useNow } from './useNow';

const HOUR = 3_600_000;

/** By this hour everybody has gone home. */
const NIGHT = 4;

/**
 * The day on which the user last came to the app. Midnight alone changes nothing under a working finger; a browser that
 * stays in view turns later in the night.
 */
export function useToday(): IsoDate {
  const [today, setToday] = useState(todayIso);
  useEffect(() => {
    const turn = () => setToday(todayIso());
    const timer = setInterval(() => {
      if (new Date().getHours() >= NIGHT) turn();
    }, HOUR);
    const forget = onAppStateChange((state) => {
      if (state === 'active') turn();
    });
    return () => {
      clearInterval(timer);
      forget();
    };
  }, []);
  return today;
}

/** The day by the clock, for forms: one that is opened after midnight begins with the new day, and allows it. */
export const useDayNow = (): IsoDate => localDay(useNow());
