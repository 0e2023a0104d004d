/*
 * Answers the dashboard's calls that list, count, create, edit and delete the club's sports, and
 * one that gives the teams of a sport with their attendance. The figures are not stored with a
 * sport but counted from the club's tables on each call, so a change to people or teams shows in
 * the next answer. Creating and editing both take the body through `read`, which checks it, then
 * change the table and answer through `write`, which also shapes the rows of the list.
 */
import { page } from '../../answers';
import type { Club } from '../../club';
import { dayOf, today } from '../../dates';
import { flag, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp } from '../../http';
import { removeSport } from '../../removal';
import { countAttendance, rate } from '../../seed/attendanceCounts';
import { seedCompetitions } from '../../seed/competitions';
import { seedKpis, seedMetrics } from '../../seed/kpis';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams, type Sport } from '../../seed/sports';
import { insert } from '../../table';

export function sportCalls(app: ClubApp, club: Club) {
  const teamsOf = (sport: number) =>
    [...club.data(seedTeams).values()].filter((team) => team.sport === sport);
  const people = () => [...club.data(seedPeople).values()];
  const isPlayer = ({ role }: Person) => role === roleId('Player');

  const write = (sport: Sport) => {
    // A player belongs to a sport through their own list of sports, so one without a team counts
    // here too. Being placed means having a team at all: a player of two sports with a team in
    // only one is placed in both.
    const players = people().filter((person) => isPlayer(person) && person.sports.includes(sport.id));
    const placed = players.filter(({ teams }) => teams.length).length;
    return {
      id: sport.id,
      name: sport.name,
      teams_count: teamsOf(sport.id).length,
      players_count: players.length,
      coverage: Math.round(rate(placed, players.length)),
      icon_url: sport.icon,
      branch: 'Main Grounds',
      type: sport.type,
      is_competitive: sport.competitive,
    };
  };

  app.get('/stakeholders_dashboard/sports-list/', (c) =>
    page(c, 'sports', [...club.data(seedSports).values()], write, { size: 10 }),
  );

  app.get('/stakeholders_dashboard/sports-summary/', (c) => {
    // Borrowing the parameter type of `roleId` lets the type checker refuse a role name that it
    // doesn't take.
    const count = (role: Parameters<typeof roleId>[0]) =>
      people().filter((person) => person.role === roleId(role)).length;
    return c.json({
      total_players: count('Player'),
      total_teams: club.data(seedTeams).size,
      total_coaches: count('Coach'),
      supervisors: count('Supervisor'),
      total_sports: club.data(seedSports).size,
      total_kpis: club.data(seedKpis).size,
      total_metrics: club.data(seedMetrics).size,
    });
  });

  app.get('/stakeholders_dashboard/sports-details/', (c) => {
    // A missing id becomes NaN, which matches no key, so it ends like an unknown sport.
    const sport = found(club.data(seedSports).get(Number(c.req.query('id'))), 'sport');
    const now = dayOf(today(club));
    return c.json({
      teams_list: teamsOf(sport.id).map((team) => {
        const members = people().filter(({ teams }) => teams.includes(team.id));
        // Only the first coach found is named, even if the team has several.
        const coach = members.find(({ role }) => role === roleId('Coach'));
        // Days are plain numbers, so the start of the window is a subtraction. Present and absent
        // marks alone make up the whole of which the rate is taken.
        const { present, absent } = countAttendance(club, team.id, now - 30, now);
        return {
          id: team.id,
          name: team.name,
          coach: coach ? fullName(coach) : '',
          players_count: members.filter(isPlayer).length,
          attendance: Math.round(rate(present, present + absent)),
          icon_url: team.icon,
        };
      }),
    });
  });

  // `self` is the sport being edited and is left out on creation. Without it a sport could not
  // keep its own name: saving Chess again as "chess" finds Chess itself as the twin.
  const read = (body: Record<string, unknown>, self?: Sport) => {
    const name = text(body.name);
    const twin = [...club.data(seedSports).values()].find(
      (sport) => sport.name.toLowerCase() === name.toLowerCase(),
    );
    check({ name: (!name && blank) || (twin && twin !== self && 'The club already has this sport.') });
    const type: Sport['type'] = body.type === 'Individual' ? 'Individual' : 'Group';
    return { name, type, competitive: flag(body.is_competitive) };
  };

  app.post('/stakeholders_dashboard/sports-create/', needs('Add Sport'), async (c) => {
    const fields = read(c.get('body'));
    const icon = await sentFile(club, c.get('body').icon, null);
    return c.json(write(insert(club.data(seedSports), { ...fields, icon })), 201);
  });

  app.put('/stakeholders_dashboard/sports/:id/', needs('Edit Sport'), async (c) => {
    const sport = found(club.data(seedSports).get(Number(c.req.param('id'))), 'sport');
    const fields = read(c.get('body'), sport);
    // Podiums hold the numbers of teams or those of players.
    if (fields.type !== sport.type)
      for (const one of club.data(seedCompetitions).values())
        if (one.sport === sport.id) one.places = [[], [], []];
    // This has to follow the comparison of types, which needs the old one. The row is changed in
    // place, so the table holds the edited sport without another insert.
    Object.assign(sport, fields, { icon: await sentFile(club, c.get('body').icon, sport.icon) });
    return c.json(write(sport));
  });

  app.delete('/stakeholders_dashboard/sports/:id/', needs('Delete Sport'), (c) => {
    const sport = found(club.data(seedSports).get(Number(c.req.param('id'))), 'sport');
    // The whole club is handed over, not just this table, because teams, people and competitions
    // refer to a sport by its id.
    removeSport(club, sport.id);
    return c.json({ message: 'The sport is deleted.' });
  });
}
