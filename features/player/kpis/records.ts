import { asRecord, pickArray, pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import { figure } from '@/core/words/numbers';
import { listIn } from '@/data/shared/readers';
import { rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toPercent } from '../parts/percent';
import { DATE_KEYS, dedupeNotes, notesIn } from './notes';
import type { KpiNote } from './notes';

interface PlayerKpiReport {
  averageScore: string;
  totalKpis: number;
  categories: { name: string; percent: number }[];
  kpis: PlayerKpi[];
}

/** How a player does on a KPI. */
export interface PlayerKpi extends RowId {
  name: string;
  description: string;
  category: string;
  /** In the server's words, or the sum of the metrics. */
  score: string;
  scoreValue: number;
  /** 0 when it isn't known. */
  maxScore: number;
  percent: number;
  rated: boolean;
  lastEvaluated: string;
  ratedMetrics: number;
  notes: KpiNote[];
  metrics: RatedMetric[];
  teamIds: string[];
}

export interface RatedMetric {
  /** Empty when the server doesn't name it. */
  metricId: string;
  name: string;
  score: string;
  scoreValue: number;
  maxScore: number;
  date: string;
}

export function parsePlayerKpis(answer: unknown): PlayerKpiReport {
  const record = asRecord(answer);
  const average = record?.average_score;
  const scores = new Map(
    pickArray(answer, ['kpi_scores']).map((row) => [pickId(row, ['kpi_id', 'id']), row]),
  );
  return {
    averageScore: (typeof average === 'number' ? figure(average) : textOf(average)) || '—',
    totalKpis: pickNumber(record, ['total_kpis']),
    categories: Object.entries(asRecord(record?.kpi_category_performance) ?? {}).map(([name, value]) => ({
      name,
      percent: typeof value === 'number' ? value : toPercent(value),
    })),
    kpis: pickArray(answer, ['kpi_details']).map((row, position) => toKpi(row, position, scores)),
  };
}

function toKpi(row: unknown, position: number, scores: ReadonlyMap<string | null, unknown>): PlayerKpi {
  const identity = rowId(row, ['kpi_id'], position);
  const sum = identity.noId ? undefined : scores.get(identity.id);
  const value = pickNumber(asRecord(sum), ['scores_sum', 'score', 'total_score']);
  const maxScore = pickNumber(asRecord(sum), ['max_scores_sum', 'max_score', 'out_of']);
  const current = textOf(asRecord(row)?.current_score);
  const told = parseFloat(current.replace('%', '')) || 0;
  const percent = pickNumber(asRecord(sum), ['percentage', 'percent']) || scorePct(value, maxScore) || told;
  const metricKey = METRIC_LISTS.find((key) => listIn(row, key).length > 0);
  const metricRows = metricKey ? listIn(row, metricKey) : [];
  return {
    ...identity,
    name: pickString(row, ['kpi_name']),
    description: pickString(row, ['kpi_description']),
    category: pickNamed(row, ['category', 'name']),
    score: maxScore > 0 ? figure(value) : current || '—',
    scoreValue: maxScore > 0 ? value : told,
    maxScore,
    percent,
    rated: maxScore > 0 || percent > 0,
    lastEvaluated: pickString(row, ['last_evaluated']),
    ratedMetrics: pickNumber(asRecord(sum), ['count']),
    notes: dedupeNotes([
      ...notesIn(row, '', metricKey ? [metricKey] : []),
      ...metricRows.flatMap((metric) => notesIn(metric, pickNamed(metric, METRIC_NAMES))),
    ]),
    // The first may hold no more than their ids.
    metrics:
      METRIC_LISTS.map((key) => listIn(row, key).flatMap(toMetric)).find(({ length }) => length > 0) ?? [],
    teamIds: pickArray(asRecord(row), ['teams', 'team_ids', 'teams_list'])
      .map((team) => textOf(team) || pickId(team, ['id', 'team_id', 'pk'], ''))
      .filter(Boolean),
  };
}

const METRIC_LISTS = [
  'metrics_breakdown',
  'metrics',
  'kpi_metrics',
  'metric_scores',
  'metrics_details',
  'player_kpi_metrics',
];
const METRIC_NAMES = ['metric_name', 'name', 'title', 'metric'];
const SCORES = ['score', 'scores_sum', 'current_score', 'rating', 'value'];
const MAXIMA = ['max_score', 'max_scores_sum', 'out_of', 'total_score', 'score_scale'];

function toMetric(row: unknown): RatedMetric[] {
  if (!asRecord(row)) return [];
  const own = asRecord(asRecord(row)?.player_scores) ?? asRecord(asRecord(row)?.score_details) ?? row;
  const name = pickNamed(row, METRIC_NAMES);
  const scoreValue = pickNumber(own, SCORES) || pickNumber(row, SCORES);
  const score = pickString(own, SCORES) || pickString(row, SCORES) || (scoreValue ? figure(scoreValue) : '');
  if (!name && !score) return [];
  return [
    {
      metricId:
        pickId(row, ['metric_id']) ??
        pickId(asRecord(row)?.metric, ['id', 'pk']) ??
        pickId(row, ['id', 'pk'], ''),
      name,
      score,
      scoreValue,
      maxScore: pickNumber(own, MAXIMA) || pickNumber(row, MAXIMA),
      date: pickString(row, DATE_KEYS),
    },
  ];
}

export const scorePct = (value: number, max: number): number =>
  max > 0 ? Math.min(Math.max((value / max) * 100, 0), 100) : 0;

/** "7 / 10" */
export const scoreLabel = ({ score, maxScore }: Pick<PlayerKpi, 'score' | 'maxScore'>): string =>
  maxScore > 0 ? `${score} / ${maxScore}` : score;
