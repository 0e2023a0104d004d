import { useState } from 'react';

import { daysInMonth, toIsoDate } from './dateValues';
import type { IsoDate } from './dateValues';
import { monthOf } from './months';
import type { MonthOfYear } from './months';
import { useToday } from './useToday';

export interface ShownMonth extends MonthOfYear {
  /** The chosen day, "YYYY-MM-DD". */
  day: IsoDate | null;
}

/**
 * What of the calendar a screen shows: the present, until something else is chosen. An app stays open for weeks: what
 * has become the past meanwhile gives way to the present. Whoever went into the past stays there.
 */
function useShown<Shown>(
  present: (today: IsoDate) => Shown,
  lastDayOf: (shown: Shown) => IsoDate,
  first = present,
) {
  const today = useToday();
  const [choice, choose] = useState(() => ({ shown: first(today), since: today }));
  const lastDay = lastDayOf(choice.shown);
  const isOver = choice.since <= lastDay && lastDay < today;
  const show = (shown: Shown) => choose({ shown, since: today });
  return [isOver ? present(today) : choice.shown, show] as const;
}

export const useShownDay = () =>
  useShown<IsoDate>(
    (today) => today,
    (day) => day,
  );

/** Begins with the month of a day that a link asks for. */
export function useShownMonth(asked = '') {
  const [shown, show] = useShown<ShownMonth>(
    (today) => ({ ...monthOf(today), day: null }),
    ({ month, year, day }) => day ?? toIsoDate(year, month - 1, daysInMonth(month, year)),
    (today) => ({ ...monthOf(asked || today), day: null }),
  );
  const showMonth = ({ month, year, day = null }: MonthOfYear & Partial<ShownMonth>) =>
    show({ month, year, day });
  return [shown, showMonth] as const;
}
