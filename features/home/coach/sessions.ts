import type { TeamCalendar } from '@/data/attendance/records/sessions';

import type { CoachLanding } from './records';

/** A training session in the merged calendars of a coach's teams. */
export interface CoachSession {
  /** Unique across the teams. */
  key: string;
  id: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:MM", or an empty text. */
  startTime: string;
  endTime: string;
  type: string;
  teamId: string;
  teamName: string;
}

export type CoachTeam = Pick<CoachLanding['teams'][number], 'id' | 'name'>;

/** In the order of their days and hours. A calendar that isn't there adds nothing. */
export function mergeSessions(
  teams: readonly CoachTeam[],
  calendars: readonly (TeamCalendar | undefined)[],
): CoachSession[] {
  const sessions = teams.flatMap(({ id: teamId, name: teamName }, index) =>
    (calendars[index]?.sessions ?? []).map(({ key, ...session }) => ({
      ...session,
      key: `${teamId}#${key}`,
      teamId,
      teamName,
    })),
  );
  return sessions.sort((a, b) => compare(a.date, b.date) || compare(a.startTime, b.startTime));
}

const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/** What the address of a session's attendance says. */
export const attendanceOf = ({ teamId, teamName, date, startTime }: CoachSession) => ({
  id: teamId,
  name: teamName,
  tab: 'attendance',
  date,
  time: startTime,
});
