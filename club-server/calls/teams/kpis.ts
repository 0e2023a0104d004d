import { page } from '../../answers';
import type { Club } from '../../club';
import { number, numbers, text, texts } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { removeKpi } from '../../removal';
import { kpiCategories, seedKpis, seedMetrics, type Kpi } from '../../seed/kpis';
import { seedSports } from '../../seed/sports';
import { byId, insert } from '../../table';
import { shown, shownOne } from '../../words';

export function kpiCalls(app: ClubApp, club: Club) {
  const kpiOf = (id: unknown) => found(club.data(seedKpis).get(Number(id)), 'KPI');
  const metricsOf = (kpi: Kpi) =>
    [...club.data(seedMetrics).values()].filter((metric) => metric.kpi === kpi.id);

  const write =
    (c: ClubContext) =>
    ({ id, name, sport, category }: Kpi) => ({
      id,
      name,
      sport: club.data(seedSports).get(sport)?.name,
      category: shownOne(c, byId(kpiCategories), category)?.name,
    });

  const read = (body: Record<string, unknown>) => {
    const [name, sport] = [text(body.name), number(body.sport) ?? 0];
    check({ name: !name && blank, sport: !club.data(seedSports).has(sport) && 'Choose a sport.' });
    return { name, sport, category: number(body.kpi_category) };
  };

  app.get('/stakeholders_dashboard/kpis-detailed/', (c) => {
    const sports = numbers(c.req.query('sports'));
    const kpis = [...club.data(seedKpis).values()].filter(
      ({ sport }) => !sports.length || sports.includes(sport),
    );
    return page(c, 'kpis', kpis, write(c));
  });

  app.get('/stakeholders_dashboard/teams/kpis-list-by-sport/:sport/', (c) => {
    const sport = Number(c.req.param('sport'));
    return c.json([...club.data(seedKpis).values()].filter((kpi) => kpi.sport === sport).map(write(c)));
  });

  app.get('/core/kpis_categories/', (c) =>
    c.json({ categories: kpiCategories.map((one) => ({ ...one, name: shown(c, one.name) })) }),
  );

  app.get('/stakeholders_dashboard/teams/metrics-list-by-kpi/:kpi/', (c) =>
    c.json({ metrics: metricsOf(kpiOf(c.req.param('kpi'))).map(({ id, name }) => ({ id, name })) }),
  );

  app.post('/stakeholders_dashboard/add-kpi/', needs('Add Kpis'), (c) => {
    const kpi = insert(club.data(seedKpis), read(c.get('body')));
    for (const name of texts(c.get('body').metrics)) insert(club.data(seedMetrics), { name, kpi: kpi.id });
    return c.json(write(c)(kpi), 201);
  });

  app.put('/stakeholders_dashboard/kpis/:id/', needs('Edit Kpis'), (c) => {
    const kpi = kpiOf(c.req.param('id'));
    Object.assign(kpi, read(c.get('body')));
    return c.json(write(c)(kpi));
  });

  app.delete('/stakeholders_dashboard/kpis/:id/', needs('Delete Kpis'), (c) => {
    removeKpi(club, kpiOf(c.req.param('id')).id);
    return c.json({ message: 'The KPI is deleted.' });
  });

  const metrics = '/club-manager/kpis/metrics';
  const metricOf = (id: unknown) => found(club.data(seedMetrics).get(Number(id)), 'metric');
  const nameOf = (body: Record<string, unknown>) => {
    check({ name: !text(body.name) && blank });
    return text(body.name);
  };

  app.post(`${metrics}/:kpi/add-metric/`, needs('Edit Kpis'), (c) => {
    const metric = { name: nameOf(c.get('body')), kpi: kpiOf(c.req.param('kpi')).id };
    return c.json(insert(club.data(seedMetrics), metric), 201);
  });

  app.patch(`${metrics}/:metric/update/`, needs('Edit Kpis'), (c) => {
    const metric = metricOf(c.req.param('metric'));
    metric.name = nameOf(c.get('body'));
    return c.json(metric);
  });

  app.delete(`${metrics}/:metric/delete/`, needs('Edit Kpis'), (c) => {
    club.data(seedMetrics).delete(metricOf(c.req.param('metric')).id);
    return c.json({ message: 'The metric is deleted.' });
  });
}
