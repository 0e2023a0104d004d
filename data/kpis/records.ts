import { pickNamed, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A measure that the club defines for a sport. Players are scored on its metrics. */
export interface Kpi extends RowId {
  name: string;
  sport: string;
  category: string;
}

export interface KpiMetric extends RowId {
  name: string;
}

interface KpiFields {
  name: string;
  sportId: string;
  categoryId?: string | null;
}

export interface KpiInput extends KpiFields {
  /** Names. */
  metrics: readonly string[];
}

export interface KpiUpdateInput extends KpiFields {
  /** As edited; a new one has no id. */
  metrics: readonly { id?: string | null; name: string }[];
  /** Those that were edited. */
  originalMetrics: readonly KpiMetric[];
}

export function toKpi(row: unknown, position: number): Kpi {
  return {
    ...rowId(row, ['id', 'kpi_id', 'uuid'], position + 1),
    name: pickString(row, ['name', 'kpi_name', 'title'], '—'),
    sport: pickNamed(row, ['sport', 'sport_name', 'sport_detail']),
    category: pickNamed(row, ['category', 'kpi_category', 'category_name', 'classification']),
  };
}

export function toKpiMetric(row: unknown, position: number): KpiMetric {
  return {
    ...rowId(row, ['id', 'metric_id', 'uuid'], position + 1),
    name: pickString(row, ['name', 'metric_name', 'title'], '—'),
  };
}
