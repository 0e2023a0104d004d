import { useQueries } from '@tanstack/react-query';

import { teamCalendarQuery } from '@/data/attendance/hooks';
import { useMayRead } from '@/data/shared/hooks';

/** The days of those given on which the team trains already, from the calendars of their months. */
export function useTakenDays(teamId: string, days: readonly string[], enabled: boolean) {
  const mayRead = useMayRead();
  const months = [...new Set(days.map((day) => day.slice(0, 7)))];
  return useQueries({
    queries: months.map((month) => ({
      ...teamCalendarQuery(teamId, { year: Number(month.slice(0, 4)), month: Number(month.slice(5)) }),
      enabled: mayRead && enabled && teamId !== '',
    })),
    combine: (calendars) => {
      const trained = calendars.flatMap(({ data }) => data?.sessions.map(({ date }) => date) ?? []);
      return {
        taken: enabled ? days.filter((day) => trained.includes(day)) : [],
        isLoading: calendars.some(({ isLoading }) => isLoading),
      };
    },
  });
}
