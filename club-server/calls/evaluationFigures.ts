import { namedOne } from '../answers';
import type { Club } from '../club';
import { number } from '../fields';
import type { ClubApp } from '../http';
import { fullName, seedPeople } from '../seed/people';
import { between } from '../seed/random';
import { roleId } from '../seed/roles';
import { seedSports } from '../seed/sports';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** How the coaches were evaluated in a year. */
export function evaluationFigureCalls(app: ClubApp, club: Club) {
  app.get('/stakeholders_dashboard/coach-evaluations/analytics/', (c) => {
    const year = number(c.req.query('year')) ?? club.now().getFullYear();
    const past = months
      .slice(0, year < club.now().getFullYear() ? 12 : club.now().getMonth() + 1)
      .map((month_label, index) => ({ month: index + 1, month_label }));
    const coaches = [...club.data(seedPeople).values()]
      .filter(({ role }) => role === roleId('Coach'))
      .map((coach) => ({ coach, score: between(550, 980, coach.id, year, 161) / 100 }))
      .sort((a, b) => b.score - a.score);
    return c.json({
      year,
      score_trend_over_time: past.map((month) => ({
        ...month,
        average_score: between(68, 86, year, month.month, 162) / 10,
      })),
      evaluations_per_month: past.map((month) => ({
        ...month,
        count: between(12, 40, year, month.month, 163),
      })),
      top_performers: coaches.slice(0, 8).map(({ coach, score }, index) => ({
        rank: index + 1,
        coach_id: coach.id,
        coach_name: fullName(coach),
        avatar_url: coach.photo,
        sport: namedOne(club.data(seedSports), coach.sports[0] ?? null),
        average_score: score,
      })),
    });
  });
}
