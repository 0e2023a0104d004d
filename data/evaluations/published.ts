import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, extractList, pickNumber, pickString } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toCriterionScores } from './criteria';
import type { CriterionScores } from './criteria';
import { references, scoreIn } from './readers';

/** What a coach has been told of an evaluation. */
export interface PublishedEvaluation extends RowId {
  /** "2025-07", or in the server's own words. */
  period: string;
  overallScore: number | null;
  teams: NamedOption[];
  publishedAt: string;
}

/** The same in full, as it stands on the coach's record. */
export interface PublishedCoachEvaluation extends PublishedEvaluation {
  year: number;
  /** 1 to 12, or 0. */
  month: number;
  strengths: string;
  areasForImprovement: string;
  trainingComments: string;
  criterionScores: CriterionScores;
}

export const PUBLISHED_KEY = ['published-evaluations'];

/** Empty text while no coach is chosen. The server refuses it for those who are no coaches. */
export function useCoachPublished(coachId: string) {
  return useSessionQuery({
    queryKey: [...PUBLISHED_KEY, coachId],
    queryFn: () => getCoachPublished(coachId),
    enabled: coachId !== '',
  });
}

export async function getCoachPublished(coachId: string): Promise<PublishedCoachEvaluation[]> {
  const address = path`/stakeholders_dashboard/coach-evaluations/coach/${coachId}/published/`;
  return extractList(await apiClient(address), []).map(toPublishedEvaluation);
}

export const toPublishedEvaluation = (row: unknown, position: number): PublishedCoachEvaluation => ({
  ...rowId(row, ['id'], position),
  period: pickString(row, ['period']),
  year: pickNumber(row, ['evaluation_year']),
  month: pickNumber(row, ['evaluation_month']),
  overallScore: scoreIn(row, 'overall_score'),
  teams: references(asRecord(row)?.teams),
  publishedAt: pickString(row, ['published_at']),
  strengths: pickString(row, ['strengths']),
  areasForImprovement: pickString(row, ['areas_for_improvement']),
  trainingComments: pickString(row, ['training_comments']),
  criterionScores: toCriterionScores(asRecord(row)?.criterion_scores),
});
