import type { Club } from '../../club';
import { today } from '../../dates';
import { number } from '../../fields';
import { needs, type ClubApp, type ClubContext } from '../../http';
import { injuryLookups, recoveryOf, seedInjuries, type Injury } from '../../seed/injuries';
import { seedPeople } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { seedSports, seedTeams } from '../../seed/sports';
import { shownOne } from '../../words';

/** How the active injuries stand. */
export function activeFigures(club: Club, injuries: Injury[]) {
  const days = injuries.map((injury) => recoveryOf(injury, today(club)).days_total);
  return {
    total_active_injuries: injuries.length,
    critical_injuries: injuries.filter(({ severity }) => severity === 4).length,
    physical_therapy_injuries: injuries.filter(({ status }) => status === 2).length,
    avg_recovery_days: days.length ? Math.round(days.reduce((sum, one) => sum + one, 0) / days.length) : 0,
  };
}

/** The club's injuries in figures. */
export function medicalFigureCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/medical-reports/';
  const injuries = () => [...club.data(seedInjuries).values()];
  const ranked = <Key extends string | number>(rows: Injury[], key: (injury: Injury) => Key | null) =>
    [...groupBy(rows, key)]
      .map(([id, own]) => ({ id, injury_count: own.length }))
      .sort((a, b) => b.injury_count - a.injury_count);

  app.get(`${path}statistics/`, (c) => {
    const all = injuries();
    const ongoing = all.filter(({ recovered }) => !recovered);
    const most = (key: 'sports' | 'teams', names: Map<number, { name: string }>) => {
      const [top] = ranked(ongoing, ({ player }) => club.data(seedPeople).get(player)?.[key][0] ?? null);
      return top ? { name: names.get(top.id)?.name, injury_count: top.injury_count } : null;
    };
    const [year] = ranked(all, ({ date }) => Number(date.slice(0, 4)));
    const active = activeFigures(club, ongoing);
    return c.json({
      top_team: most('teams', club.data(seedTeams)),
      top_sport: most('sports', club.data(seedSports)),
      top_year: year ? { year: year.id, injury_count: year.injury_count } : null,
      total_injuries: all.length,
      total_active: active.total_active_injuries,
      critical_cases: active.critical_injuries,
      in_therapy: active.physical_therapy_injuries,
      avg_recovery: active.avg_recovery_days,
    });
  });

  const ofYear = (c: ClubContext) => {
    const year = number(c.req.query('year')) ?? club.now().getFullYear();
    return injuries().filter(({ date }) => date.startsWith(String(year)));
  };
  const byMonth = (rows: Injury[]) =>
    Array.from({ length: 12 }, (_, month) => ({
      month: month + 1,
      count: rows.filter(({ date }) => Number(date.slice(5, 7)) === month + 1).length,
    }));
  const sees = needs('Injuries', 'Injuries Report');

  app.get(`${path}trends/`, sees, (c) => {
    const rows = ofYear(c);
    const top_injuries = ranked(rows, ({ type }) => type).map(({ id, injury_count }) => ({
      name: shownOne(c, injuryLookups.injury_type, id)?.name,
      percentage: Math.round((injury_count / rows.length) * 100),
      count: injury_count,
    }));
    return c.json({ top_injuries, by_month: byMonth(rows) });
  });

  app.get(`${path}analytics/`, sees, (c) => c.json({ by_month: byMonth(ofYear(c)) }));
}
