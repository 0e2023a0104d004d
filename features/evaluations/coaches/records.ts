import { asRecord, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { reference, references } from '@/data/evaluations/references';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { scoreIn } from '@/features/evaluations/shared/readers';

/** How one coach stands. */
export interface CoachScoreRow extends RowId {
  name: string;
  avatarUrl: string | null;
  sport: NamedOption | null;
  averageScore: number | null;
  scoreTrend: number | null;
  openAlerts: number;
  lastEvaluation: { year: number; month: number } | null;
}

/** What stands on a coach's record. */
export interface PublishedEvaluation extends RowId {
  /** "2025-07" */
  period: string;
  overallScore: number | null;
  teams: NamedOption[];
  publishedAt: string;
}

export function toCoachRow(row: unknown, position: number): CoachScoreRow {
  const last = asRecord(asRecord(row)?.last_evaluation);
  return {
    ...rowId(row, ['coach_id'], position),
    name: pickString(row, ['coach_name']),
    avatarUrl: pickString(row, ['avatar_url']) || null,
    sport: reference(asRecord(row)?.sport),
    averageScore: pickNumberOrNull(row, ['average_score']),
    scoreTrend: pickNumberOrNull(row, ['score_trend']),
    openAlerts: pickNumber(row, ['open_alerts_count']),
    lastEvaluation: last && {
      year: pickNumber(last, ['evaluation_year']),
      month: pickNumber(last, ['evaluation_month']),
    },
  };
}

export const toPublishedEvaluation = (row: unknown, position: number): PublishedEvaluation => ({
  ...rowId(row, ['id'], position),
  period: pickString(row, ['period']),
  overallScore: scoreIn(row, 'overall_score'),
  teams: references(asRecord(row)?.teams),
  publishedAt: pickString(row, ['published_at']),
});
