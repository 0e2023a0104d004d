import { monthOf } from '@/core/dates/months';
import { useShownDay } from '@/core/dates/useShown';
import { addDays, weekAround } from '@/core/dates/weeks';

/** The day that is shown, and its week. A week that doesn't hold the chosen day shows its first one. */
export function useWeek() {
  const [chosen, choose] = useShownDay();
  const [anchor, show] = useShownDay();
  const days = weekAround(anchor, monthOf(anchor).month).map(({ date }) => date);
  return {
    days,
    day: days.find((date) => date === chosen) ?? days[0] ?? anchor,
    choose,
    step: (by: 1 | -1) => show(addDays(anchor, 7 * by)),
  };
}

export type Week = ReturnType<typeof useWeek>;
