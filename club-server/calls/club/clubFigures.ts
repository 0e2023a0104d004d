import { isNew, type Club } from '../../club';
import { flag, number, text } from '../../fields';
import type { ClubApp, ClubContext } from '../../http';
import { seedPeople } from '../../seed/people';
import { average, performanceOf } from '../../seed/performance';
import { between } from '../../seed/random';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { ranked } from '../rewards/standings';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** A year of the whole club in figures, for those who run it. */
export function clubFigureCalls(app: ClubApp, club: Club) {
  const base = '/stakeholders_dashboard';
  const players = (c: ClubContext) => {
    const [country, active] = [text(c.req.query('country')), c.req.query('is_active')];
    const now = club.now().getFullYear();
    const year = number(c.req.query('year')) ?? now;
    return [...club.data(seedPeople).values()].filter(
      (person) =>
        person.role === roleId('Player') &&
        now - (isNew(club, seedPeople, person.id) ? 0 : between(0, 6, person.id, 144)) <= year &&
        (!country || person.nationality === country) &&
        (!active || person.active === flag(active)),
    );
  };

  app.get(`${base}/players-count/`, (c) => c.json({ players_count: players(c).length }));
  app.get(`${base}/teams-count/`, (c) => c.json({ total_teams: club.data(seedTeams).size }));
  app.get(`${base}/sports-count/`, (c) => c.json({ total_sports: club.data(seedSports).size }));

  app.get(`${base}/players-average-performance/`, (c) => {
    const now = club.now();
    const year = number(c.req.query('year')) ?? now.getFullYear();
    const past = (year - now.getFullYear()) * 12 + months.length - now.getMonth() - 1;
    const performance = performanceOf(club);
    const current = average(players(c).flatMap((player) => performance(player) ?? []));
    const played = months.map((name, index) => {
      const isOver = index < months.length - past;
      return [name, isOver && current ? current + between(-30, 30, year, index, 141) / 10 : 0] as const;
    });
    return c.json({ performance_data: Object.fromEntries(played) });
  });

  app.get(`${base}/leaderboard-top-performers/`, (c) => {
    const asked = new Set(players(c).map(({ id }) => id));
    const best = ranked(club, 'players').filter(({ id }) => asked.has(id));
    return c.json({
      performers: best.slice(0, 10).map((one, index) => ({
        rank: index + 1,
        player_id: one.id,
        name: one.name,
        sport: club.data(seedSports).get(one.inSports[0] ?? 0)?.name ?? '',
        points: one.points,
        trend: index % 4 === 3 ? null : { change: between(-12, 30, one.id, 143) },
        icon_url: one.icon_url,
      })),
    });
  });
}
