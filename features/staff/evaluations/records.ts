import { asRecord, pickNumber, pickString } from '@/core/server/readers';
import { references } from '@/data/evaluations/references';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { toCriterionScores } from '@/features/evaluations/shared/criteria';
import type { CriterionScores } from '@/features/evaluations/shared/criteria';
import { scoreIn } from '@/features/evaluations/shared/readers';

/** An evaluation as it stands on the coach's record. */
export interface PublishedCoachEvaluation extends RowId {
  /** In the server's words, where there is no month. */
  period: string;
  year: number;
  /** 1 to 12, or 0. */
  month: number;
  overallScore: number | null;
  teams: NamedOption[];
  strengths: string;
  areasForImprovement: string;
  trainingComments: string;
  criterionScores: CriterionScores;
}

export const toPublishedEvaluation = (row: unknown, position: number): PublishedCoachEvaluation => ({
  ...rowId(row, ['id'], position),
  period: pickString(row, ['period']),
  year: pickNumber(row, ['evaluation_year']),
  month: pickNumber(row, ['evaluation_month']),
  overallScore: scoreIn(row, 'overall_score'),
  teams: references(asRecord(row)?.teams),
  strengths: pickString(row, ['strengths']),
  areasForImprovement: pickString(row, ['areas_for_improvement']),
  trainingComments: pickString(row, ['training_comments']),
  criterionScores: toCriterionScores(asRecord(row)?.criterion_scores),
});
