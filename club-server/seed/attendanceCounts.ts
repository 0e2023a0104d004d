import type { Club } from '../club';
import { seedTeams } from './sports';
import { invited, marksOf, playersOf, sessionsOf } from './training';

/** How a team attended between two days. */
export function countAttendance(club: Club, team: number, from: number, to: number) {
  const squad = playersOf(club, team);
  const marksIn = marksOf(club);
  const count = { team, players: squad.length, sessions: 0, present: 0, absent: 0 };
  for (const session of sessionsOf(club, team, from, to)) {
    const mark = marksIn(session);
    const marks = invited(club, session, squad).map(({ id }) => mark(id));
    if (!marks.some(Boolean)) continue;
    const present = marks.filter((one) => one === 'present').length;
    count.sessions += 1;
    count.present += present;
    // Whoever has no mark when others have hasn't come.
    count.absent += marks.length - present;
  }
  return count;
}

export type AttendanceCount = ReturnType<typeof countAttendance>;

export const countTeams = (club: Club, from: number, to: number, sports: number[]) =>
  [...club.data(seedTeams).values()]
    .filter(({ sport }) => !sports.length || sports.includes(sport))
    .map((team) => ({ ...countAttendance(club, team.id, from, to), name: team.name, sport: team.sport }));

export const sum = <Row>(rows: Row[], value: (row: Row) => number) =>
  rows.reduce((total, row) => total + value(row), 0);

/** The rate in per cent, with one decimal; 0 when nothing has been counted. */
export const rate = (part: number, whole: number) => (whole ? Math.round((part / whole) * 1000) / 10 : 0);
