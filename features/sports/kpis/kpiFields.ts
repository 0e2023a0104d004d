import type { KpiMetric, KpiUpdateInput } from '@/data/kpis/records';

/** A line of the form's list of metrics. */
export interface MetricLine {
  key: number;
  /** Null for a metric that isn't stored yet. */
  metricId: string | null;
  value: string;
}

export interface KpiFields {
  name: string;
  /** Empty until chosen, like the category's. */
  sportId: string;
  categoryId: string;
  lines: MetricLine[];
  /** The stored metrics that the lines began with: only these can be taken away. */
  shown: readonly KpiMetric[];
}

export const linesOf = (metrics: readonly KpiMetric[]): MetricLine[] =>
  withBlank(metrics.map(({ id, name }, key) => ({ key, metricId: id, value: name })));

export const withBlank = (lines: readonly MetricLine[]): MetricLine[] => [
  ...lines,
  { key: Math.max(-1, ...lines.map(({ key }) => key)) + 1, metricId: null, value: '' },
];

export const NEW_KPI: KpiFields = { name: '', sportId: '', categoryId: '', lines: linesOf([]), shown: [] };

export const metricsIn = (lines: readonly MetricLine[]) =>
  lines
    .map(({ metricId, value }) => ({ id: metricId, name: value.trim() }))
    .filter(({ name }) => name !== '');

/** The stored metrics that a save will delete, with all that players were rated on them. */
export const metricsLeftOut = ({ shown, lines }: KpiFields) =>
  shown.filter((metric) => !metricsIn(lines).some(({ id }) => id === metric.id));

/** What a KPI becomes. */
export const toUpdateInput = ({ name, sportId, categoryId, lines, shown }: KpiFields): KpiUpdateInput => ({
  name: name.trim(),
  sportId,
  categoryId: categoryId || null,
  metrics: metricsIn(lines),
  originalMetrics: shown,
});
