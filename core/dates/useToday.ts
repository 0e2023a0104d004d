import { useEffect, useState } from 'react';

import { todayIso } from './dateValues';
import type { IsoDate } from './dateValues';
import { eachMinute } from './useNow';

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
    return eachMinute(() => {
      if (new Date().getHours() >= hour) turn();
    }, turn);
  }, [hour]);
  return day;
}
