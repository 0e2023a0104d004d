import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { createKpi, getKpiCategories, getKpiMetrics, getKpis, updateKpi } from './calls';

const { club, sentBy } = testInClub(startClub);

const METRICS = '/club-manager/kpis/metrics';

async function newKpi(metrics: string[]) {
  const kpi = await createKpi({ name: 'Sprint', sportId: '1', categoryId: '1', metrics });
  return { id: kpi.id, stored: await getKpiMetrics(kpi.id) };
}

test('KPIs are asked for by sport', async () => {
  expect((await sentBy(() => getKpis({ sports: ['1'] })))[0]).toEqual([
    'GET /stakeholders_dashboard/kpis-detailed/?sports=["1"]&page=1',
    {},
  ]);
  expect(await getKpiCategories()).toContainEqual({ id: '1', name: expect.any(String) });
});

test('an update changes only the metrics that were edited, in order', async () => {
  const { id, stored } = await newKpi(['A', 'B', 'C']);
  const [a, b, c] = stored.map((metric) => metric.id);
  const metrics = [
    { id: b, name: 'B2' },
    { id: c, name: ' C ' },
    { id: '999', name: 'unknown' },
    { name: ' D ' },
    { name: '  ' },
  ];
  const input = { name: 'Sprint', sportId: '1', metrics, originalMetrics: stored };
  expect(await sentBy(() => updateKpi(id, input))).toEqual([
    [`GET /stakeholders_dashboard/teams/metrics-list-by-kpi/${id}/`, {}],
    [`PUT /stakeholders_dashboard/kpis/${id}/`, { name: 'Sprint', sport: '1' }],
    [`DELETE ${METRICS}/${a}/delete/`, {}],
    [`PATCH ${METRICS}/${b}/update/`, { name: 'B2' }],
    [`POST ${METRICS}/${id}/add-metric/`, { name: 'D' }],
  ]);
  expect((await getKpiMetrics(id)).map(({ name }) => name)).toEqual(['B2', 'C', 'D']);
});

test('an update that stopped half-way can be repeated', async () => {
  const { id, stored } = await newKpi(['A', 'B']);
  const input = {
    name: 'Sprint',
    sportId: '1',
    metrics: [{ id: stored[1]?.id, name: 'B2' }],
    originalMetrics: stored,
  };
  club().twist(`PATCH *`, { status: 500, times: 1 });
  await expect(updateKpi(id, input)).rejects.toMatchObject({ status: 500 });
  await updateKpi(id, input);
  expect((await getKpiMetrics(id)).map(({ name }) => name)).toEqual(['B2']);
});
