/*
 * Answers the dashboard's calls about one team: showing, adding, editing and deleting it, listing
 * its players, setting their status, and moving players in and out. Who is in a team is kept on
 * the person, as an array of team ids, so players and staff are found by searching the people, and
 * assigning someone rewrites that array and not the team. Adding and editing share `read` for the
 * team's own fields and `setStaff` for its staff, which needs the team's id and so comes after the
 * team is stored.
 */
import { named, namesOf } from '../../answers';
import type { Club } from '../../club';
import { edited, number, numbers, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp } from '../../http';
import { removeTeam } from '../../removal';
import { fullName, seedPeople } from '../../seed/people';
import { seedBranches } from '../../seed/places';
import { roleId } from '../../seed/roles';
import { classifications, positionOf, seedSports, seedTeams, type Team } from '../../seed/sports';
import { playersOf } from '../../seed/training';
import { byId, insert } from '../../table';
import { shown } from '../../words';

/**
 * Keyed by id, so that numbers sent by a client can be tested with `has`. A player may hold
 * several at once, such as 2 and 3.
 */
const statuses = byId([
  { id: 1, name: 'Available' },
  { id: 2, name: 'Injured' },
  { id: 3, name: 'Suspended' },
  { id: 4, name: 'On loan' },
]);

/**
 * Whoever is not a player and names the team counts as staff, whatever the role.
 */
const staffOf = (club: Club, team: number) =>
  [...club.data(seedPeople).values()].filter(
    ({ role, teams }) => role !== roleId('Player') && teams.includes(team),
  );

/** A team and the people in it. */
export function teamCalls(app: ClubApp, club: Club) {
  const base = '/stakeholders_dashboard/teams';
  // An id may come as text from a path or as anything from a body. One that gives no number is
  // looked up as 0, so `found` deals with bad and unknown ids alike.
  const teamOf = (id: unknown) => found(club.data(seedTeams).get(number(id) ?? 0), 'team');

  app.get(`${base}/detail/:id/`, (c) => {
    const team = teamOf(c.req.param('id'));
    // Classification and branch are stored as ids and become null when no name is found, while a
    // missing sport name drops out of the JSON. Staff with a role other than Moderator are given
    // as Coach.
    return c.json({
      id: team.id,
      name: team.name,
      // Of some the number is given, of others the name alone.
      sport: team.sport,
      sport_name: club.data(seedSports).get(team.sport)?.name,
      classification: classifications.find(({ id }) => id === team.classification)?.name ?? null,
      branch: club.data(seedBranches).get(team.branch ?? 0)?.name ?? null,
      players_count: playersOf(club, team.id).length,
      icon_url: team.icon,
      coaches: staffOf(club, team.id).map((person) => ({
        id: person.id,
        name: fullName(person),
        role: person.role === roleId('Moderator') ? 'Moderator' : 'Coach',
        icon_url: person.photo,
      })),
      kpis: team.kpis,
      gender: team.gender,
      attend_per: team.attendPer,
      from_age: team.fromAge,
      to_age: team.toAge,
      location: team.location,
    });
  });

  // Gives a stored team the field names of a request, since `read` looks for `from_age`, not
  // `fromAge`. Without these three, a change of the name alone would reset the ages to 0 and the
  // attendance to DAY.
  const asSent = (team: Team) => ({
    ...team,
    attend_per: team.attendPer,
    from_age: team.fromAge,
    to_age: team.toAge,
  });

  const read = (body: Record<string, unknown>): Omit<Team, 'id' | 'icon'> => {
    const name = text(body.name);
    const sport = number(body.sport) ?? 0;
    // A missing age counts as 0. A body with `from_age` 10 and no `to_age` is therefore refused,
    // as 0 is below 10, while one with neither age passes; equal ages pass as well.
    const [fromAge, toAge] = [number(body.from_age) ?? 0, number(body.to_age) ?? 0];
    check({
      name: !name && blank,
      sport: !club.data(seedSports).has(sport) && 'Choose a sport.',
      to_age: toAge < fromAge && 'The upper age must not be below the lower one.',
    });
    const gender = text(body.gender);
    return {
      name,
      sport,
      branch: number(body.branch),
      classification: number(body.classification),
      gender: gender === 'M' || gender === 'F' || gender === 'B' ? gender : '',
      attendPer: body.attend_per === 'SESSION' ? 'SESSION' : 'DAY',
      fromAge,
      toAge,
      location: text(body.location),
      kpis: numbers(body.kpis),
    };
  };

  // Takes `staff` as the complete list. If 7 and 8 work in the team and [8, 9] is given, 7 loses
  // the team, 8 is left alone and 9 gains it; an empty list takes everybody out.
  const setStaff = (team: Team, staff: number[]) => {
    for (const person of club.data(seedPeople).values()) {
      // Players keep their teams in the same array, so without this line those in the team would
      // be thrown out for not being on the staff list.
      if (person.role === roleId('Player')) continue;
      const works = staff.includes(person.id);
      // Skipping those who already stand as wanted also keeps the team's id from being added
      // twice.
      if (works === person.teams.includes(team.id)) continue;
      person.teams = works ? [...person.teams, team.id] : person.teams.filter((id) => id !== team.id);
    }
  };

  app.post(`${base}/add-team/`, needs('Add Teams'), async (c) => {
    const fields = read(c.get('body'));
    const team = insert(club.data(seedTeams), {
      ...fields,
      icon: await sentFile(club, c.get('body').icon, null),
    });
    setStaff(team, numbers(c.get('body').coach));
    return c.json(named(team), 201);
  });

  // What isn't sent stays.
  app.patch(
    `${base}/update-delete-team/:id/`,
    needs('Teams - Edit Team', 'Teams - Assign Players'),
    async (c) => {
      const team = teamOf(c.req.param('id'));
      const body = c.get('body');
      // The check sees the sent fields together with the stored ones. For a team of ages 10 to 12,
      // sending only `to_age` 9 is refused.
      const fields = read(edited(body, asSent(team)));
      Object.assign(team, fields, { icon: await sentFile(club, body.icon, team.icon) });
      // Presence is tested, not content: an empty list clears the staff, and a body without the
      // field leaves it as it was.
      if ('coach' in body) setStaff(team, numbers(body.coach));
      return c.json(named(team));
    },
  );

  app.delete(`${base}/update-delete-team/:id/`, needs('Teams - Delete Team'), (c) => {
    removeTeam(club, teamOf(c.req.param('id')).id);
    return c.json({ message: 'The team is deleted.' });
  });

  app.get(`${base}/players-list/:id/`, (c) => {
    const team = teamOf(c.req.param('id'));
    // A player may do several sports, so the position is looked up for the sport of this team.
    return c.json({
      players: playersOf(club, team.id).map((player) => ({
        id: player.id,
        name: fullName(player),
        status: namesOf(statuses, player.statuses),
        position: shown(c, positionOf(player.id, team.sport)),
        icon_url: player.photo,
        is_captain: player.captain,
      })),
    });
  });

  app.get(`${base}/player-status-list/`, (c) => c.json({ statuses: [...statuses.values()] }));

  const playerOf = (id: unknown) => found(club.data(seedPeople).get(number(id) ?? 0), 'player');

  app.patch(`${base}/update-player-status/`, needs('Teams - Manage Player Status'), (c) => {
    const { player_id, team_id, status_ids, is_captain } = c.get('body');
    const player = playerOf(player_id);
    // The new list replaces the old one, and numbers that are no status are dropped without an
    // error.
    player.statuses = numbers(status_ids).filter((id) => statuses.has(id));
    // A team has one captain.
    if (is_captain === true) {
      // With a team given, only its captain steps down; without one, those of all the player's
      // teams do. The player is among these mates, so the flag must be set after this loop or it
      // would be lost again.
      const teams = team_id ? [teamOf(team_id).id] : player.teams;
      for (const team of teams) for (const mate of playersOf(club, team)) mate.captain = false;
    }
    player.captain = is_captain === true;
    return c.json({ message: 'The player’s status is updated.' });
  });

  app.post(`${base}/assign-players-to-team/`, needs('Teams - Assign Players'), (c) => {
    const team = teamOf(c.get('body').team_id);
    // The ids are all turned into people before the loop starts, so one unknown id ends the call
    // before anybody has been changed.
    for (const player of numbers(c.get('body').players_id).map(playerOf)) {
      // The sets keep a repeated assignment from doubling an id: a player with teams [5] who is
      // put into team 5 again still has [5].
      player.teams = [...new Set([...player.teams, team.id])];
      player.sports = [...new Set([...player.sports, team.sport])];
    }
    return c.json({ message: 'The players are assigned.' });
  });

  app.post(`${base}/remove-players-from-team/`, needs('Teams - Unassign Players'), (c) => {
    const team = teamOf(c.get('body').team_id);
    const player = playerOf(c.get('body').player_id);
    // Only the team goes. The sport stays in the player's list, so they still count among its
    // players.
    player.teams = player.teams.filter((id) => id !== team.id);
    return c.json({ message: 'The player has left the team.' });
  });
}
