import type { Club } from '../club';
import { dayOf, today } from '../dates';
import { seedPeople, type Person } from './people';
import { invited, marksOf, sessionsOf } from './training';

/**
 * The sessions that a player was or is invited to between two days, in their order, with the player's mark. Those of a
 * former team stay.
 */
export function trainingOf(club: Club, player: Person, from: number, to: number) {
  const mark = marksOf(club);
  const { teams = [] } = club.opening().data(seedPeople).get(player.id) ?? {};
  const former = teams.filter((team) => !player.teams.includes(team));
  const before = Math.min(to, dayOf(today(club.opening())) - 1);
  return [
    ...player.teams.flatMap((team) => sessionsOf(club, team, from, to)),
    ...former.flatMap((team) => sessionsOf(club, team, from, before)),
  ]
    .filter((session) => invited(club, session, [player]).length)
    .map((session) => ({ ...session, mark: mark(session)(player.id) }))
    .sort((a, b) => (a.date + a.start < b.date + b.start ? -1 : 1));
}
