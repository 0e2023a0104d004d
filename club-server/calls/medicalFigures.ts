import type { Club } from '../club';
import type { ClubApp } from '../http';
import { isInjured } from '../seed/injuries';
import { seedPeople } from '../seed/people';
import { chance } from '../seed/random';
import { groupBy } from '../seed/records';
import { seedSports, seedTeams } from '../seed/sports';

/** The club's injuries in figures. */
export function medicalFigureCalls(app: ClubApp, club: Club) {
  app.get('/stakeholders_dashboard/medical-reports/statistics/', (c) => {
    const injured = [...club.data(seedPeople).values()].filter(isInjured);
    const most = (key: 'sports' | 'teams', names: Map<number, { name: string }>) => {
      const [top] = [...groupBy(injured, (player) => player[key][0] ?? null)].sort(
        ([, a], [, b]) => b.length - a.length,
      );
      return top ? { name: names.get(top[0])?.name, injury_count: top[1].length } : null;
    };
    const year = club.now().getFullYear();
    return c.json({
      top_team: most('teams', club.data(seedTeams)),
      top_sport: most('sports', club.data(seedSports)),
      top_year: { year: year - 1, injury_count: injured.length * 2 },
      total_injuries: injured.length * 3,
      total_active: injured.length,
      critical_cases: injured.filter(({ id }) => chance(id, 151) < 0.1).length,
      in_therapy: injured.filter(({ id }) => chance(id, 152) < 0.45).length,
      avg_recovery: 18,
    });
  });
}
