import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

import { todayIso } from './dateValues';
import type { IsoDate } from './dateValues';

/** The day on which the user last came to the app. Midnight alone changes nothing under a working finger. */
export function useToday(): IsoDate {
  const [today, setToday] = useState(todayIso);
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') setToday(todayIso());
      }),
    [],
  );
  return today;
}
