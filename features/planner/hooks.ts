import { useSessionQuery, useWrite } from '@/data/shared/hooks';

import { createEvent, getAllCoachesLookup, getPlannerCalendar, getPlannerOverview } from './calls';
import type { PlannerCalendarFilters } from './calls';
import type { EventInput } from './records/newEvent';

const OVERVIEW_KEY = ['planner', 'overview'];
const CALENDAR_KEY = ['planner', 'calendar'];
export const CLUB_EVENTS_KEY = ['club-events'];

export function useGetPlannerDashboardOverview(year: number) {
  return useSessionQuery({ queryKey: [...OVERVIEW_KEY, year], queryFn: () => getPlannerOverview(year) });
}

export function useGetPlannerDashboardCalendar(filters: PlannerCalendarFilters) {
  return useSessionQuery({
    queryKey: [...CALENDAR_KEY, filters],
    queryFn: () => getPlannerCalendar(filters),
  });
}

export function useGetAllCoachesLookup() {
  return useSessionQuery({ queryKey: ['coaches-lookup'], queryFn: getAllCoachesLookup });
}

export function useCreateEvent() {
  return useWrite(({ input, role }: { input: EventInput; role: string }) => createEvent(input, role));
}
