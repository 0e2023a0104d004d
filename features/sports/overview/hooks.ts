import { useSessionQuery } from '@/data/shared/hooks';

import {
  getSportAttentionRequired,
  getSportCalendarAttendance,
  getSportCalendarEvents,
  getSportPerformanceTrend,
  getSportSummary,
  getSportTopPerformers,
  getSportTopTeams,
  getSportUpcomingMatches,
} from './calls';

export const SPORT_OVERVIEW_KEY = ['sport-overview'];

function useOverview<Asked extends [sportId: string, ...month: number[]], Data>(
  part: string,
  read: (...asked: Asked) => Promise<Data>,
  ...asked: Asked
) {
  return useSessionQuery({
    queryKey: [...SPORT_OVERVIEW_KEY, part, ...asked],
    queryFn: () => read(...asked),
    enabled: asked[0] !== '',
  });
}

export const useSportSummary = (sportId: string) => useOverview('summary', getSportSummary, sportId);

export const useSportPerformanceTrend = (sportId: string) =>
  useOverview('trend', getSportPerformanceTrend, sportId);

export const useSportCalendarEvents = (sportId: string, month: number, year: number) =>
  useOverview('calendar-events', getSportCalendarEvents, sportId, month, year);

export const useSportCalendarAttendance = (sportId: string, month: number, year: number) =>
  useOverview('calendar-attendance', getSportCalendarAttendance, sportId, month, year);

export const useSportUpcomingMatches = (sportId: string) =>
  useOverview('upcoming-matches', getSportUpcomingMatches, sportId);

export const useSportTopTeams = (sportId: string) => useOverview('top-teams', getSportTopTeams, sportId);

export const useSportTopPerformers = (sportId: string) =>
  useOverview('top-performers', getSportTopPerformers, sportId);

export const useSportAttentionRequired = (sportId: string) =>
  useOverview('attention-required', getSportAttentionRequired, sportId);
