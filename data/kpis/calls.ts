import { apiClient, ifThere } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString, unwrap } from '@/core/server/readers';
import { appendGiven } from '@/data/shared/forms';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readWholeList } from '@/data/shared/pages';
import type { QueryParams } from '@/data/shared/queryString';

import { toKpi, toKpiMetric } from './records';
import type { Kpi, KpiInput, KpiMetric, KpiUpdateInput } from './records';

export function getKpis(filters: QueryParams = {}): Promise<Kpi[]> {
  return readWholeList('/stakeholders_dashboard/kpis-detailed/', filters, {
    keys: ['kpis', 'data', 'items'],
    toRow: toKpi,
  });
}

export async function getKpiCategories(): Promise<NamedOption[]> {
  const answer = await apiClient('/core/kpis_categories/');
  const rows = extractList(answer, ['categories', 'kpi_categories', 'data', 'items']);
  return toOptions(rows, ['id', 'category_id', 'uuid'], (row) =>
    pickString(row, ['name', 'title', 'category_name'], '—'),
  );
}

export async function getKpiMetrics(kpiId: string): Promise<KpiMetric[]> {
  const answer = await apiClient(path`/stakeholders_dashboard/teams/metrics-list-by-kpi/${kpiId}/`);
  return extractList(answer, ['metrics', 'data', 'items']).map(toKpiMetric);
}

export async function createKpi({ metrics, ...kpi }: KpiInput): Promise<Kpi> {
  const body = kpiForm(kpi);
  metrics.forEach((name) => body.append('metrics', name));
  return toKpi(
    unwrap(await apiClient('/stakeholders_dashboard/add-kpi/', { method: 'POST', addsRecord: true, body })),
    0,
  );
}

/**
 * One step after the other; a failure leaves the later ones undone. The save may then be repeated, also over what it has
 * deleted or added already.
 */
export async function updateKpi(id: string, input: KpiUpdateInput): Promise<void> {
  const stored = new Map(
    input.originalMetrics.filter(({ noId }) => !noId).map((metric) => [metric.id, metric.name]),
  );
  const edited = input.metrics
    .map((metric) => ({ id: metric.id, name: metric.name.trim() }))
    .filter(({ name }) => name !== '');
  const added = (await getKpiMetrics(id)).filter((metric) => !stored.has(metric.id));

  await apiClient(path`/stakeholders_dashboard/kpis/${id}/`, { method: 'PUT', body: kpiForm(input) });
  for (const metricId of stored.keys()) {
    if (!edited.some((metric) => metric.id === metricId)) await deleteKpiMetric(metricId);
  }
  for (const { id: metricId, name } of edited) {
    const storedName = metricId && stored.get(metricId);
    if (!metricId) {
      if (!added.some((metric) => metric.name === name)) await addKpiMetric(id, name);
    } else if (storedName && storedName !== name) await ifThere(renameKpiMetric(metricId, name));
  }
}

export async function deleteKpi(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/kpis/${id}/`, { method: 'DELETE' });
}

export async function addKpiMetric(kpiId: string, name: string): Promise<void> {
  const body = nameForm(name);
  await apiClient(path`/club-manager/kpis/metrics/${kpiId}/add-metric/`, {
    method: 'POST',
    body,
  });
}

export async function renameKpiMetric(id: string, name: string): Promise<void> {
  const body = nameForm(name);
  await apiClient(path`/club-manager/kpis/metrics/${id}/update/`, { method: 'PATCH', body });
}

export async function deleteKpiMetric(id: string): Promise<void> {
  await apiClient(path`/club-manager/kpis/metrics/${id}/delete/`, { method: 'DELETE' });
}

function nameForm(name: string): FormData {
  const form = new FormData();
  form.append('name', name);
  return form;
}

function kpiForm({ name, sportId, categoryId }: Pick<KpiInput, 'name' | 'sportId' | 'categoryId'>): FormData {
  const form = nameForm(name);
  form.append('sport', sportId);
  appendGiven(form, { kpi_category: categoryId });
  return form;
}
