/*
 * Answers the calls that list, add and remove a competition's players and set its coaches. The
 * competition holds just their ids, so people turns ids into persons before they are written out.
 * The rule on gender and age sits in obstacle, which the list of eligible players, unfit and the
 * assigning call share. Changes are made by giving the competition object new arrays, and removing
 * a player can reach into its podium places as well.
 */
import { namedAll } from '../../answers';
import type { Club } from '../../club';
import { ageOn } from '../../dates';
import { number, numbers } from '../../fields';
import { found, needs, say, type ClubApp } from '../../http';
import type { Competition } from '../../seed/competitions';
import { isInjured } from '../../seed/injuries';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { competitionIn, competitionPath, seesCompetitions } from './oneCompetition';

/**
 * The age is taken on the day the competition starts, not today, and is 0 when there is no
 * birthday. The podium call writes its players through this too.
 */
export const writePlayer = (club: Club, { start }: Competition, person: Person) => ({
  id: person.id,
  name: fullName(person),
  gender: person.gender,
  dob: person.birthday,
  age: person.birthday ? ageOn(start, person.birthday) : 0,
  photo: person.photo,
  is_active: person.active,
  teams: namedAll(club.data(seedTeams), person.teams),
  team_ids: person.teams,
});

/** Why somebody may not take part; empty when nothing speaks against it. */
function obstacle({ start, gender, fromAge, toAge }: Competition, person: Person): string {
  const name = fullName(person);
  // 'B' skips the comparison; with another value the person's gender must match it exactly.
  if (gender !== 'B' && gender !== person.gender) return `This competition is not open to ${name}.`;
  // Without age limits a missing birthday is no obstacle, so this must come before the birthday is
  // asked for.
  if (fromAge === null && toAge === null) return '';
  if (!person.birthday) return `${name} has no date of birth on record.`;
  const age = ageOn(start, person.birthday);
  // Both limits are inclusive: with 12 to 14, ages 12 and 14 pass, 11 is too young and 15 too old.
  // A missing lower limit counts as 0, a missing upper one as 99.
  if (age < (fromAge ?? 0)) return `${name} is too young for this competition.`;
  return age > (toAge ?? 99) ? `${name} is too old for this competition.` : '';
}

/** Those who take part and no longer may. */
export const unfit = (club: Club, competition: Competition) =>
  competition.players.flatMap((id) => {
    const person = found(club.data(seedPeople).get(id), 'player');
    const reason = obstacle(competition, person);
    // An empty reason becomes an empty array, which flatMap drops, so those who still fit do not
    // appear. Injuries are not looked at here, just when somebody is assigned.
    return reason ? { player_id: id, name: fullName(person), reason } : [];
  });

/** Who takes part in a competition, and who trains them. */
export function competitionPlayerCalls(app: ClubApp, club: Club) {
  const people = (ids: number[]) => ids.map((id) => found(club.data(seedPeople).get(id), 'player'));
  const others = (role: 'Player' | 'Coach', { sport }: Competition, own: number[]) =>
    [...club.data(seedPeople).values()].filter(
      (one) => one.role === roleId(role) && one.active && one.sports.includes(sport) && !own.includes(one.id),
    );

  app.get(`${competitionPath}players/`, seesCompetitions, (c) => {
    const competition = competitionIn(club, c);
    const write = (person: Person) => writePlayer(club, competition, person);
    const eligible = others('Player', competition, competition.players).filter(
      (person) => !obstacle(competition, person),
    );
    return c.json({
      assigned: people(competition.players).map(write),
      eligible: eligible.map(write),
      ineligible_assigned: unfit(club, competition).map((one) => ({ ...one, reason: say(c, one.reason) })),
    });
  });

  app.post(`${competitionPath}players/`, needs('Competitions - Assign Players'), (c) => {
    const competition = competitionIn(club, c);
    const chosen = people(numbers(c.get('body').player_ids));
    // Those who already take part are set aside first, so they are neither tested nor added again;
    // they go back as already_assigned.
    const fresh = chosen.filter(({ id }) => !competition.players.includes(id));
    const skipped = fresh.flatMap((person) => {
      const injury =
        isInjured(club, person.id) && `${fullName(person)} is injured and has not been cleared to play.`;
      // The rule of obstacle comes first, so a player both too old and injured is told about the
      // age. Without an injury the value is false, which counts as no reason.
      const reason = obstacle(competition, person) || injury;
      return reason ? { player_id: person.id, name: fullName(person), reason } : [];
    });
    const assigned = fresh.map(({ id }) => id).filter((id) => !skipped.some((one) => one.player_id === id));
    competition.players = [...competition.players, ...assigned];
    return c.json({
      assigned,
      already_assigned: chosen.filter((person) => !fresh.includes(person)).map(({ id }) => id),
      skipped,
      players_count: competition.players.length,
    });
  });

  app.delete(`${competitionPath}players/`, needs('Competitions - Assign Players'), (c) => {
    const competition = competitionIn(club, c);
    const player = number(c.req.query('player_id'));
    competition.players = competition.players.filter((id) => id !== player);
    // A team keeps its medals when one of its players leaves.
    if (club.data(seedSports).get(competition.sport)?.type === 'Individual')
      competition.places = competition.places.map((ids) => ids.filter((id) => id !== player));
    return c.json({ players_count: competition.players.length });
  });

  app.get(`${competitionPath}coaches/`, seesCompetitions, (c) => {
    const competition = competitionIn(club, c);
    const write = (person: Person) => ({ id: person.id, name: fullName(person) });
    return c.json({
      assigned: people(competition.coaches).map(write),
      eligible: others('Coach', competition, competition.coaches).map(write),
    });
  });

  app.post(`${competitionPath}coaches/`, needs('Competitions - Assign Coaches'), (c) => {
    const competition = competitionIn(club, c);
    // The ids sent replace the whole list, whereas the call for players adds to theirs.
    competition.coaches = people(numbers(c.get('body').coach_ids)).map(({ id }) => id);
    return c.json({ assigned: competition.coaches });
  });
}
