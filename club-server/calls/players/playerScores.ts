import { named } from '../../answers';
import { isNew, type Club } from '../../club';
import { addDays, today } from '../../dates';
import { say, type ClubApp } from '../../http';
import { rate } from '../../seed/attendanceCounts';
import { kpiCategories, maxScore } from '../../seed/kpis';
import { seedPeople } from '../../seed/people';
import { average, performanceOf, ratingsOf } from '../../seed/performance';
import { between, chance, pick } from '../../seed/random';
import { groupBy } from '../../seed/records';
import { seedTeams } from '../../seed/sports';
import { shown } from '../../words';
import { report } from './playerReports';

const remarks = [
  'Keeps calm under pressure, and should shoot earlier.',
  'Better every week. Works on the weak side after training.',
  'يحتاج إلى الثقة بنفسه في المباريات.',
];

/** How coaches rate a player. */
export function playerScoreCalls(app: ClubApp, club: Club) {
  report(app, club, 'kpis', (player, c) => {
    const isFresh = isNew(club, seedPeople, player.id);
    const ratings = ratingsOf(club)(player);
    const evaluated = ratings.filter(({ rated }) => rated.length);
    const performance = performanceOf(club)(player);
    const categories = groupBy(evaluated, ({ kpi }) => kpi.category);
    const nameOf = (id: number) => shown(c, kpiCategories.find((one) => one.id === id)?.name ?? '');
    return {
      average_score: performance === null ? '' : `${performance}%`,
      total_kpis: ratings.length,
      kpi_category_performance: Object.fromEntries(
        [...categories].map(([id, some]) => [nameOf(id), average(some.map(({ percent }) => percent))]),
      ),
      kpi_scores: evaluated.map(({ kpi, rated, total, percent }) => ({
        kpi_id: kpi.id,
        scores_sum: total,
        max_scores_sum: rated.length * maxScore,
        percentage: percent,
        count: rated.length,
      })),
      kpi_details: ratings.map(({ kpi, rated, percent }) => {
        const before = addDays(today(club), -between(3, 50, player.id, kpi.id));
        const days = rated.map(({ date = before }) => date);
        return {
          kpi_id: kpi.id,
          kpi_name: kpi.name,
          kpi_description: '',
          category: nameOf(kpi.category ?? 0),
          current_score: rated.length ? `${percent}%` : '',
          last_evaluated: days.sort().at(-1) ?? '',
          teams: player.teams,
          comments:
            rated.length && !isFresh && chance(player.id, kpi.id, 451) < 0.6
              ? [{ comment: pick(remarks, player.id, kpi.id), date: before }]
              : [],
          metrics_breakdown: rated.map(({ metric, score, notes, date = before }) => ({
            metric_id: metric.id,
            metric_name: metric.name,
            player_scores: { score, max_score: maxScore },
            date,
            notes,
          })),
        };
      }),
    };
  });

  report(app, club, 'performance', (player, c) => {
    const evaluated = ratingsOf(club)(player).filter(({ rated }) => rated.length);
    const performance = performanceOf(club)(player);
    if (performance === null) return {};
    const ranked = [...evaluated].sort((a, b) => b.percent - a.percent);
    const [top, weakest] = [ranked[0]?.kpi.name, ranked.at(-1)?.kpi.name];
    const part = (low: number, high: number) => {
      const count = ranked.filter(({ percent }) => percent >= low && percent < high).length;
      return { count, percentage: `${Math.round(rate(count, ranked.length))}%` };
    };
    const teams = player.teams.flatMap((id) => club.data(seedTeams).get(id) ?? []).map(named);
    return {
      average_performance: `${performance}%`,
      strengths: part(70, 101),
      moderate: part(51, 70),
      weakness: part(0, 51),
      performance_insights: {
        top_performing_team: teams[0]?.name ?? '',
        performance_balance: say(c, `${top} is ahead of ${weakest}.`),
        recommendation: say(c, `Two extra sessions a week on ${weakest?.toLowerCase()}.`),
      },
      team_performance_analysis: teams.map(({ name }) => ({
        team_name: name,
        percentage: performance,
      })),
    };
  });
}
