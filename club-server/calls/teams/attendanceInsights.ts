import type { Club } from '../../club';
import { numbers } from '../../fields';
import type { ClubApp, ClubContext } from '../../http';
import { countTeams, rate, sum } from '../../seed/attendanceCounts';
import { seedSports } from '../../seed/sports';
import { shown } from '../../words';
import { askedPeriod } from './attendance';

/** The club's attendance in figures. */
export function attendanceInsightCalls(app: ClubApp, club: Club) {
  const read = (c: ClubContext) => {
    const teams = countTeams(club, ...askedPeriod(c, club), numbers(c.req.query('sports'))).filter(
      ({ sessions }) => sessions,
    );
    const sports = [...club.data(seedSports).values()].flatMap((sport) => {
      const own = teams.filter((team) => team.sport === sport.id);
      if (!own.length) return [];
      const [present, absent] = [sum(own, (team) => team.present), sum(own, (team) => team.absent)];
      return [{ name: sport.name, teams: own, present, rate: rate(present, present + absent) }];
    });
    const ranking = teams
      .map((team) => ({ ...team, rate: rate(team.present, team.present + team.absent) }))
      .sort((a, b) => b.rate - a.rate);
    return { teams, sports, ranking };
  };

  app.get('/stakeholders_dashboard/attendance-quick-insights/', (c) => {
    const { teams, sports, ranking } = read(c);
    const present = sum(teams, (team) => team.present);
    const overall = rate(present, present + sum(teams, (team) => team.absent));
    const [bestSport] = sports.toSorted((a, b) => b.rate - a.rate);
    const highlight = (row?: { name: string; rate: number }) =>
      row ? { name: row.name, rate: row.rate } : null;
    return c.json({
      overall_rate: overall,
      rate_status: shown(c, overall >= 85 ? 'Excellent' : overall >= 70 ? 'Good' : 'Needs attention'),
      best_sport: highlight(bestSport),
      best_team: highlight(ranking[0]),
    });
  });

  app.get('/stakeholders_dashboard/attendance-insights/', (c) => {
    const { sports, ranking } = read(c);
    const sportNames = club.data(seedSports);
    return c.json({
      sport_performance: sports.map((sport) => ({
        sport_name: sport.name,
        players_count: sum(sport.teams, (team) => team.players),
        total_sessions: sum(sport.teams, (team) => team.sessions),
        attendance_percentage: sport.rate,
        absent_percentage: Math.round((100 - sport.rate) * 10) / 10,
      })),
      team_rankings: ranking.map((team, index) => ({
        rank: index + 1,
        team_name: team.name,
        sport_name: sportNames.get(team.sport)?.name ?? '',
        total_sessions: team.sessions,
        attendance_percentage: team.rate,
      })),
    });
  });
}
