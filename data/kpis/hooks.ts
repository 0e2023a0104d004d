import { useQueries } from '@tanstack/react-query';

import { stateOf, useMayRead, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { createKpi, deleteKpi, getKpiCategories, getKpiMetrics, getKpis, updateKpi } from './calls';
import type { Kpi, KpiMetric, KpiUpdateInput } from './records';

export const KPIS_QUERY_KEY = ['kpis'];

export function useKpis(filters: { sports?: readonly string[] } = {}, enabled = true) {
  return useSessionQuery({
    queryKey: [...KPIS_QUERY_KEY, filters],
    queryFn: () => getKpis(filters),
    enabled,
  });
}

export function useKpiCategories(enabled = true) {
  return useSessionQuery({ queryKey: ['kpi-categories'], queryFn: getKpiCategories, enabled });
}

const metricsOf = (kpiId: string) => ({
  queryKey: ['kpi-metrics', kpiId],
  queryFn: () => getKpiMetrics(kpiId),
});

export function useKpiMetrics(kpiId: string, enabled = true) {
  return useSessionQuery({ ...metricsOf(kpiId), enabled: enabled && kpiId !== '' });
}

export function useAddKpi() {
  return useWrite(createKpi);
}

export function useUpdateKpi() {
  return useWrite(({ id, input }: { id: string; input: KpiUpdateInput }) => updateKpi(id, input));
}

export function useDeleteKpi() {
  return useDeletion(deleteKpi, [KPIS_QUERY_KEY]);
}

/** A metric as something to train, named with what it belongs to. */
export interface FocusArea {
  label: string;
  metricId: string;
  kpiId: string;
}

/** What players of a sport can be trained in: every metric of every KPI. */
export function useFocusAreas(sportId: string, enabled = true) {
  const mayRead = useMayRead();
  const on = enabled && sportId !== '';
  const list = useKpis({ sports: on ? [sportId] : [] }, on);
  const kpis = on ? (list.data ?? []).filter(({ noId }) => !noId) : [];
  return useQueries({
    queries: kpis.map(({ id }) => ({ ...metricsOf(id), enabled: mayRead })),
    combine: (metrics) => ({
      areas: kpis.flatMap((kpi, index) => toFocusAreas(kpi, metrics[index]?.data ?? [])),
      ...stateOf([list, ...metrics]),
    }),
  });
}

function toFocusAreas(kpi: Kpi, metrics: readonly KpiMetric[]): FocusArea[] {
  return metrics
    .filter(({ noId }) => !noId)
    .map(({ id, name }) => ({
      label: `${name} · ${kpi.category || kpi.name}`,
      metricId: id,
      kpiId: kpi.id,
    }));
}
