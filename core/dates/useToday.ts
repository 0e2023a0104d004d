import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

import { todayIso } from './dateValues';
import type { IsoDate } from './dateValues';

const MINUTE = 60_000;

/** By this hour everybody has gone home. */
const NIGHT = 4;

/**
 * The day on which the user last came to the app. Midnight alone changes nothing under a working finger; a browser that
 * stays in view turns later in the night.
 */
export const useToday = (): IsoDate => useDayFrom(NIGHT);

/** The day by the clock, for forms: one that is opened after midnight begins with the new day, and allows it. */
export const useDayNow = (): IsoDate => useDayFrom(0);

/** The present day. While the app stays in view the next one begins at this hour. */
function useDayFrom(hour: number): IsoDate {
  const [day, setDay] = useState(todayIso);
  useEffect(() => {
    const turn = () => setDay(todayIso());
    const timer = setInterval(() => {
      if (new Date().getHours() >= hour) turn();
    }, MINUTE);
    // A phone's timers rest with the app.
    const forget = onAppStateChange((state) => {
      if (state === 'active') turn();
    });
    return () => {
      clearInterval(timer);
      forget();
    };
  }, [hour]);
  return day;
}
