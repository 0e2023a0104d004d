import { namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { needs, type ClubApp } from '../../http';
import { finds } from '../../search';
import { seedAlerts } from '../../seed/anomalies';
import {
  coachesOf,
  overallScore,
  publishedOf,
  seedEvaluations,
  type Evaluation,
} from '../../seed/evaluations';
import { fullName, type Person } from '../../seed/people';
import { seedSports } from '../../seed/sports';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const rounded = (value: number) => Math.round(value * 100) / 100;

function average(evaluations: Evaluation[]): number | null {
  const scores = evaluations.flatMap((evaluation) => overallScore(evaluation) ?? []);
  return scores.length ? rounded(scores.reduce((sum, score) => sum + score, 0) / scores.length) : null;
}

/** How the coaches stand: what is published counts. */
export function evaluationFigureCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/coach-evaluations/';
  const introduce = (coach: Person) => ({
    coach_id: coach.id,
    coach_name: fullName(coach),
    avatar_url: coach.photo,
    sport: namedOne(club.data(seedSports), coach.sports[0] ?? null),
  });

  app.get(`${path}coaches/`, needs('Coach Evaluations - Coaches'), (c) => {
    const asked = (name: string) => number(c.req.query(name));
    const [year, month, sport] = [asked('year'), asked('month'), asked('sport_id')];
    const [low, high] = [asked('score_min'), asked('score_max')];
    const open = new Map<number, number>();
    for (const { coach, status } of club.data(seedAlerts).values()) {
      if (status === 'open') open.set(coach, (open.get(coach) ?? 0) + 1);
    }
    const rows = coachesOf(club)
      .filter((coach) => finds(c.req.query('search'), fullName(coach)))
      .filter(({ sports }) => !sport || sports.includes(sport))
      .map((coach) => {
        const all = publishedOf(club, coach.id);
        const own = all.filter((one) => (!year || one.year === year) && (!month || one.month === month));
        const [last] = own;
        const before = last && all[all.indexOf(last) + 1];
        const [now, then] = [last && overallScore(last), before && overallScore(before)];
        return {
          ...introduce(coach),
          average_score: average(own),
          score_trend: typeof now === 'number' && typeof then === 'number' ? rounded(now - then) : null,
          open_alerts_count: open.get(coach.id) ?? 0,
          last_evaluation: last ? { evaluation_year: last.year, evaluation_month: last.month } : null,
        };
      })
      .filter(({ average_score: score }) => low === null || (score !== null && score >= low))
      .filter(({ average_score: score }) => high === null || (score !== null && score <= high))
      // Whoever needs attention comes first.
      .sort((a, b) => b.open_alerts_count - a.open_alerts_count || a.coach_id - b.coach_id);
    return page(c, 'results', rows, (row) => row);
  });

  app.get(`${path}analytics/`, (c) => {
    const now = club.now();
    const year = number(c.req.query('year')) ?? now.getFullYear();
    const written = [...club.data(seedEvaluations).values()].filter((one) => one.year === year);
    const published = written.filter(({ status }) => status === 'published');
    const past = months
      .slice(0, year < now.getFullYear() ? 12 : now.getMonth() + 1)
      .map((month_label, index) => ({ month: index + 1, month_label }));
    const ranking = coachesOf(club)
      .map((coach) => ({ coach, score: average(published.filter((one) => one.coach === coach.id)) }))
      .filter(({ score }) => score !== null)
      .sort((a, b) => (b.score ?? 0) - (a.score ?? 0));
    return c.json({
      year,
      score_trend_over_time: past.map((label) => ({
        ...label,
        average_score: average(published.filter(({ month }) => month === label.month)),
      })),
      evaluations_per_month: past.map((label) => ({
        ...label,
        count: written.filter(({ month }) => month === label.month).length,
      })),
      top_performers: ranking.slice(0, 8).map(({ coach, score }, index) => ({
        rank: index + 1,
        ...introduce(coach),
        average_score: score,
      })),
    });
  });
}
