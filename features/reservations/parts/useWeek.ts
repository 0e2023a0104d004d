import { useState } from 'react';

import { monthOf } from '@/core/dates/months';
import { useShownDay } from '@/core/dates/useShown';
import { useToday } from '@/core/dates/useToday';
import { addDays, weekAround } from '@/core/dates/weeks';

/** The day that is shown, and its week. A week that doesn't hold the chosen day shows its first one. */
export function useWeek() {
  const today = useToday();
  const [chosen, choose] = useShownDay();
  const [weeks, setWeeks] = useState(0);
  const anchor = addDays(today, 7 * weeks);
  const days = weekAround(anchor, monthOf(anchor).month).map(({ date }) => date);
  return {
    days,
    day: days.find((date) => date === chosen) ?? days[0] ?? today,
    choose,
    step: (by: 1 | -1) => setWeeks(weeks + by),
  };
}

export type Week = ReturnType<typeof useWeek>;
