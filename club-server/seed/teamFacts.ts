import { isNew, type Club } from '../club';
import { countAttendance, rate, sum } from './attendanceCounts';
import { isInjured } from './injuries';
import { seedKpis } from './kpis';
import { seedPeople } from './people';
import { performanceOf } from './performance';
import { between } from './random';
import { roleId } from './roles';
import { seedSports, seedTeams, type Team } from './sports';
import { playersOf } from './training';

/** How a team stood between two days, as the landing pages of its staff tell it. */
export function teamFacts(club: Club, team: Team, from: number, to: number) {
  const squad = playersOf(club, team.id);
  const { present, absent } = countAttendance(club, team.id, from, to);
  const scores = squad.flatMap(({ id }) => performanceOf(club, id) ?? []);
  const isNewTeam = isNew(club, seedTeams, team.id);
  const kpis = [...club.data(seedKpis).values()].filter(
    ({ id }) => team.kpis.includes(id) && !isNewTeam && !isNew(club, seedKpis, id),
  );
  return {
    team,
    sport: club.data(seedSports).get(team.sport)?.name ?? '',
    coach: [...club.data(seedPeople).values()].find(
      ({ role, teams }) => role === roleId('Coach') && teams.includes(team.id),
    ),
    squad,
    injured: squad.filter(({ id }) => isInjured(club, id)),
    /** Null before the first session of the period. */
    attendance: present + absent ? rate(present, present + absent) : null,
    score: scores.length ? Math.round(sum(scores, (score) => score) / scores.length) : null,
    weakPlayers: scores.filter((score) => score < 55).length,
    weaknesses: kpis
      .map((kpi) => ({ name: kpi.name, percentage: between(28, 60, team.id, kpi.id, 171) }))
      .filter(({ percentage }) => percentage < 50),
    plans: {
      development: isNewTeam ? 0 : between(20, 95, team.id, 172),
      nutrition: isNewTeam ? 0 : between(10, 90, team.id, 173),
    },
  };
}

export type TeamFacts = ReturnType<typeof teamFacts>;
