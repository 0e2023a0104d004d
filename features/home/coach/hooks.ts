import { useQueries } from '@tanstack/react-query';

import { teamCalendarQuery } from '@/data/attendance/hooks';
import { stateOf, useMayRead, useSessionQuery } from '@/data/shared/hooks';

import { getLanding } from '../landing/landingQuery';
import type { LandingFilter } from '../landing/landingQuery';
import { toCoachLanding } from './records';
import { mergeSessions } from './sessions';
import type { CoachTeam } from './sessions';

export const fetchCoachLanding = async (filter: LandingFilter) =>
  toCoachLanding(await getLanding('/coach/coach-landing/', filter));

export const useCoachLanding = (month: number, year: number) =>
  useSessionQuery({
    queryKey: ['coach-landing', month, year],
    queryFn: () => fetchCoachLanding({ month, year }),
  });

/** The sessions of a month, from the calendars that the teams' own screens show as well. */
export function useCoachSessions(teams: readonly CoachTeam[], month: number, year: number) {
  const mayRead = useMayRead();
  return useQueries({
    queries: teams.map(({ id }) => ({
      ...teamCalendarQuery(id, { year, month }),
      enabled: mayRead && id !== '',
    })),
    combine: (reads) => ({
      sessions: mergeSessions(
        teams,
        reads.map(({ data }) => data),
      ),
      ...stateOf(reads),
    }),
  });
}
