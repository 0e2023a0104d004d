import { asRecord, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { toCriterionScores } from '@/data/evaluations/criteria';
import type { CriterionScores, EvaluationCriterion } from '@/data/evaluations/criteria';
import { reference, references, scoreIn } from '@/data/evaluations/readers';
import type { NamedOption } from '@/data/shared/options';
import { oneOf } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** The form writes all but the last. */
export const EVALUATION_STATUSES = ['draft', 'unpublished', 'published'] as const;
export type EvaluationStatus = (typeof EVALUATION_STATUSES)[number];

/** What a coach was worth in one month. */
export interface CoachEvaluation extends RowId {
  coachId: string;
  coachName: string;
  coachAvatarUrl: string | null;
  coachSport: NamedOption | null;
  teams: NamedOption[];
  /** "2025-07" */
  period: string;
  overallScore: number | null;
  /** Empty where the club's word isn't known. */
  status: EvaluationStatus | '';
  createdAt: string;
}

export interface CoachEvaluationDetail extends CoachEvaluation {
  year: number;
  month: number;
  strengths: string;
  areasForImprovement: string;
  trainingComments: string;
  criterionScores: CriterionScores;
}

export function toEvaluationRow(row: unknown, position: number): CoachEvaluation {
  const record = asRecord(row);
  return {
    ...rowId(row, ['id'], position),
    coachId: pickId(row, ['coach'], ''),
    coachName: pickString(row, ['coach_name']),
    coachAvatarUrl: pickString(row, ['coach_avatar_url']) || null,
    coachSport: reference(record?.coach_sport),
    teams: references(record?.teams),
    period: pickString(row, ['period']),
    overallScore: scoreIn(row, 'overall_score'),
    status: oneOf(EVALUATION_STATUSES, row, 'status', ''),
    createdAt: pickString(row, ['created_at']),
  };
}

export function toEvaluationDetail(answer: unknown): CoachEvaluationDetail {
  const row = unwrap(answer);
  return {
    ...toEvaluationRow(row, 0),
    year: pickNumber(row, ['evaluation_year']),
    month: pickNumber(row, ['evaluation_month']),
    strengths: pickString(row, ['strengths']),
    areasForImprovement: pickString(row, ['areas_for_improvement']),
    trainingComments: pickString(row, ['training_comments']),
    criterionScores: toCriterionScores(asRecord(row)?.criterion_scores),
  };
}

/** From 0 to 10 with two decimals, by the criteria that have a score; null when none of those has weight. */
export function weightedScore(
  criteria: readonly EvaluationCriterion[],
  scores: CriterionScores,
): number | null {
  let [sum, weights] = [0, 0];
  for (const { id, min, max, weightPercent } of criteria) {
    const score = scores[id];
    if (score === undefined || Number.isNaN(score)) continue;
    sum += ((score - min) / (max - min || 1)) * weightPercent;
    weights += weightPercent;
  }
  return weights === 0 ? null : Math.round((sum / weights) * 10 * 100) / 100;
}
