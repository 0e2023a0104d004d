import { asRecord, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { reference } from '@/data/evaluations/readers';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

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
