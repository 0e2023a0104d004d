import { useDashboardPersona } from '@/core/access/hooks';
import { monthOf } from '@/core/dates/months';
import { useToday } from '@/core/dates/useToday';

import { useCoachLanding, useCoachSessions } from '../coach/hooks';
import type { CoachSession } from '../coach/sessions';

export { attendanceOf } from '../coach/sessions';
export type { CoachSession };

/** What a coach takes attendance of today, as home shows it. Nobody else has such sessions. */
export function useTodaysSessions(): CoachSession[] {
  const isCoach = useDashboardPersona() === 'coach';
  const today = useToday();
  const { month, year } = monthOf(today);
  const { data: landing } = useCoachLanding(month, year, isCoach);
  const { sessions } = useCoachSessions(landing?.teams ?? [], month, year);
  return sessions.filter(({ date }) => date === today);
}
