import { monthOf } from '@/core/dates/months';
import { eventCoversDate } from '@/core/dates/spans';
import type { ShownMonth } from '@/core/dates/useShown';
import { useToday } from '@/core/dates/useToday';
import { weekInView } from '@/core/dates/weeks';
import { ApiError } from '@/core/server/api';
import { useCompetitionStatistics } from '@/data/competitions/statistics';
import { stateOf } from '@/data/shared/hooks';

import { useGetPlannerDashboardCalendar } from '../hooks';
import { joined, withCompetitions } from './choice';
import type { CalendarFilter } from './choice';

/** A month of the club, with what lies on those days of the shown week that belong to its neighbour. */
export function useMonthEvents(shown: ShownMonth, { view, coachId }: CalendarFilter) {
  const month = { month: shown.month, year: shown.year };
  const coach = coachId ?? undefined;
  const today = useToday();
  const beyond = view === 'week' ? weekInView(shown, today).filter(({ inMonth }) => !inMonth) : [];
  const calendar = useGetPlannerDashboardCalendar({ ...month, coach });
  // Without such days both ask the same, which is read once.
  const neighbour = useGetPlannerDashboardCalendar({
    ...(beyond[0] ? monthOf(beyond[0].date) : month),
    coach,
  });
  const competitions = useCompetitionStatistics(true);

  const nearby = (neighbour.data?.events ?? []).filter((event) =>
    beyond.some(({ date }) => eventCoversDate(event, date)),
  );
  const events = joined(calendar.data?.events ?? [], nearby);
  // Whoever may not know of the competitions misses none.
  const { error } = competitions;
  const mayKnow = !(error instanceof ApiError && error.status === 403);
  return {
    calendar,
    events: withCompetitions(events, competitions.data?.calendar ?? [], { ...month, coachId }),
    months: stateOf([calendar, neighbour]),
    competitions: stateOf(mayKnow ? [competitions] : []),
  };
}
