import type { Club } from '../club';
import type { Person } from './people';
import { invited, marksOf, sessionsOf } from './training';

/** The sessions that a player was or is invited to between two days, in their order, with the player's mark. */
export function trainingOf(club: Club, player: Person, from: number, to: number) {
  const mark = marksOf(club);
  return player.teams
    .flatMap((team) => sessionsOf(club, team, from, to))
    .filter((session) => invited(club, session, [player]).length)
    .map((session) => ({ ...session, mark: mark(session)(player.id) }))
    .sort((a, b) => (a.date + a.start < b.date + b.start ? -1 : 1));
}
