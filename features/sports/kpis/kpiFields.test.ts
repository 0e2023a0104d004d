import { startClub } from '@/club-server/testing';
import { addKpiMetric, createKpi, getKpiMetrics, updateKpi } from '@/data/kpis/calls';
import { testInClub } from '@/data/shared/testing';

import { linesOf, toUpdateInput } from './kpiFields';
import type { MetricLine } from './kpiFields';

testInClub(startClub);

const typed = (value: string, key: number): MetricLine => ({ key, metricId: null, value });

test('a save touches only the metrics that the form has shown, and can be repeated', async () => {
  const { id } = await createKpi({ name: 'Fitness', sportId: '1', metrics: ['Speed', 'Power'] });
  const shown = await getKpiMetrics(id);
  const lines = [...linesOf(shown).slice(0, 1), typed('Reach', 5), typed('Poise', 6)];
  const fields = { name: 'Fitness', sportId: '1', categoryId: '', lines, shown };
  // One is there from a save that stopped half-way, the other somebody else's.
  await addKpiMetric(id, 'Reach');
  await addKpiMetric(id, 'Balance');

  await updateKpi(id, toUpdateInput(fields));
  expect((await getKpiMetrics(id)).map(({ name }) => name)).toEqual(['Speed', 'Reach', 'Balance', 'Poise']);
});
