import { isNew, type Club } from '../../club';
import { flag, number, text } from '../../fields';
import type { ClubApp, ClubContext } from '../../http';
import { fullName, seedPeople } from '../../seed/people';
import { performanceOf } from '../../seed/performance';
import { between } from '../../seed/random';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';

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
    const played = months.map((name, index) => {
      const isOver = index < months.length - past;
      return [name, isOver ? between(620, 840, year, index, 141) / 10 : 0] as const;
    });
    return c.json({ performance_data: Object.fromEntries(played) });
  });

  app.get(`${base}/leaderboard-top-performers/`, (c) => {
    const sports = club.data(seedSports);
    const ranked = players(c)
      .flatMap((player) => {
        const performance = performanceOf(club, player.id);
        return performance === null
          ? []
          : { player, points: performance * 10 + between(0, 9, player.id, 142) };
      })
      .sort((a, b) => b.points - a.points);
    return c.json({
      performers: ranked.slice(0, 10).map(({ player, points }, index) => ({
        rank: index + 1,
        player_id: player.id,
        name: fullName(player),
        sport: sports.get(player.sports[0] ?? 0)?.name ?? '',
        points,
        trend: index % 4 === 3 ? null : { change: between(-12, 30, player.id, 143) },
        icon_url: player.photo,
      })),
    });
  });
}
