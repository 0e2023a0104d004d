import { page } from '../../answers';
import type { Club } from '../../club';
import { keepSheet } from '../../files';
import { found, needs, say, type ClubApp } from '../../http';
import { achievementCategories, honoursOf, medalOf, placeWord, type Honour } from '../../seed/honours';
import { fullName, seedPeople } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { ranked, scored, type BoardKind, type Standing } from './standings';

const rights: Record<BoardKind, string> = {
  players: 'Leaderboard-Players',
  teams: 'Leaderboard-Teams',
  sports: 'Leaderboard-Sports',
  coaches: 'Leaderboard-Coaches',
};

/** Who has earned the club most points. */
export function leaderboardCalls(app: ClubApp, club: Club) {
  const write = ({ honours, ...row }: Standing) => ({ ...row, ...scored(club, honours) });

  for (const kind of ['players', 'teams', 'sports', 'coaches'] as const) {
    app.get(`/leaderboard/${kind}-leaderboard/`, needs(rights[kind]), (c) => {
      const rows = ranked(club, kind, c.req.query());
      if (c.req.query('is_export') !== 'true') return page(c, 'results', rows, write);
      const cells = rows.map(({ rank, name, points }) => [`${rank}`, name, `${points}`]);
      return c.json({
        file_url: keepSheet(club, `${kind}-leaderboard`, kind, [['Rank', 'Name', 'Points'], ...cells]),
      });
    });
  }

  const place = ({ location, country, category }: Honour) => ({
    location,
    country,
    category: achievementCategories.get(category)?.name,
  });
  const won = (honours: Honour[]) =>
    honours.flatMap((one) => {
      const medal = medalOf(one);
      return medal
        ? {
            id: one.id,
            type: one.name,
            date: one.end,
            place: placeWord(one),
            points: scored(club, [one]).achievement,
            medal,
            championship_name: one.name,
            ...place(one),
          }
        : [];
    });

  app.get('/leaderboard/players-leaderboard/:id/', needs(rights.players), (c) => {
    const player = found(club.data(seedPeople).get(Number(c.req.param('id'))), 'player');
    const honours = honoursOf(club).filter((one) => one.player === player.id);
    return c.json({
      id: player.id,
      name: fullName(player),
      icon_url: player.photo,
      teams: player.teams.map((id) => club.data(seedTeams).get(id)?.name),
      sports: player.sports.map((id) => club.data(seedSports).get(id)?.name),
      points: scored(club, honours).points,
      achievements: won(honours),
      participations: honours.map((one) => ({
        id: one.id,
        title: one.name,
        start_date: one.start,
        end_date: one.end,
        points: scored(club, [one]).participation,
        ...place(one),
      })),
    });
  });

  app.get('/leaderboard/teams-leaderboard/:id/', needs(rights.teams), (c) => {
    const team = found(club.data(seedTeams).get(Number(c.req.param('id'))), 'team');
    const honours = honoursOf(club).filter((one) => one.team === team.id);
    const { points, medals_breakdown, total_medals } = scored(club, honours);
    return c.json({
      id: team.id,
      name: team.name,
      icon_url: team.icon,
      sport: club.data(seedSports).get(team.sport),
      ...{ points, medals_breakdown, total_medals },
      achievements: won(honours),
    });
  });

  app.get('/leaderboard/top-statistics/', needs('Rewards-Hub', 'Leaderboard', 'Trophy Trail'), (c) => {
    const first = (kind: BoardKind) => {
      const [top] = ranked(club, kind);
      return top ? { name: top.name, points: top.points } : null;
    };
    return c.json({
      total_players: [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Player'))
        .length,
      total_sports: club.data(seedSports).size,
      top_player: first('players'),
      top_sport: first('sports'),
      top_coach: first('coaches'),
    });
  });

  app.get('/leaderboard/statistics/', needs('Leaderboard-Statistics'), (c) => {
    const players = ranked(club, 'players');
    const sports = ranked(club, 'sports').map(({ id, name, points }) => {
      const own = players.filter(({ inSports }) => inSports.includes(id));
      return {
        ...{ id, name, icon_url: null },
        count: own.length,
        percentage: Math.round((own.length / players.length) * 1000) / 10,
        player_count: own.length,
        total_points: points,
        avg_points: own.length ? Math.round((points / own.length) * 10) / 10 : 0,
      };
    });
    const efficient = [...sports].sort((a, b) => b.avg_points - a.avg_points).slice(0, 5);
    const [best] = efficient;
    const [largest] = [...sports].sort((a, b) => b.count - a.count);
    if (!best || !largest) return c.json({});
    return c.json({
      performance_analytics: {
        avg_points: players.reduce((sum, { points }) => sum + points, 0) / players.length,
      },
      sports_distribution: [...sports].sort((a, b) => b.count - a.count),
      top_sports_by_efficiency: efficient.map((sport, index) => ({ ...sport, rank: index + 1 })),
      category_performance: [...achievementCategories.values()].map(({ id, name }) => {
        const there = players.map(({ honours }) => honours.filter(({ category }) => category === id));
        const own = there.filter((honours) => honours.length > 0);
        return { category: name, player_count: own.length, total_points: scored(club, own.flat()).points };
      }),
      key_business_insights: [
        {
          title: say(c, 'Small squads, many points'),
          content: say(
            c,
            `${best.name} earns ${best.avg_points} points a player, more than any other sport.`,
          ),
          type: 'efficiency',
        },
        {
          title: say(c, 'Where most players score'),
          content: say(c, `${largest.percentage}% of all players with points come from ${largest.name}.`),
          type: 'distribution',
        },
      ],
    });
  });
}
