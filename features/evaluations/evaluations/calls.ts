import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import type { CriterionScores } from '@/data/evaluations/criteria';
import { LAST_PAGE, PAGE_SIZE } from '@/features/evaluations/pages';

import { toEvaluationDetail, toEvaluationRow } from './records';
import type { CoachEvaluation, CoachEvaluationDetail, EvaluationStatus } from './records';

const EVALUATIONS = '/stakeholders_dashboard/coach-evaluations/';

/** The filter, in the order in which it is sent. */
export interface EvaluationFilters {
  search?: string;
  status?: EvaluationStatus;
  year?: number;
  month?: number;
}

/** An evaluation as it is sent. */
export interface EvaluationInput {
  coach_id: number;
  team_ids: number[];
  evaluation_year: number;
  evaluation_month: number;
  strengths: string;
  areas_for_improvement: string;
  training_comments: string;
  criterion_scores: CriterionScores;
  status?: EvaluationStatus;
}

export async function getEvaluations(
  page = 1,
  filters: EvaluationFilters = {},
  signal?: AbortSignal,
): Promise<PageResult<CoachEvaluation>> {
  const query = queryString({ ...filters, page, page_size: PAGE_SIZE });
  const answer = await apiClient(EVALUATIONS + query, { signal });
  return readPage(answer, page, { keys: [], toRow: toEvaluationRow, lastPage: LAST_PAGE });
}

export async function getEvaluation(id: string): Promise<CoachEvaluationDetail> {
  return toEvaluationDetail(await apiClient(addressOf(id)));
}

export async function createEvaluation(input: EvaluationInput): Promise<void> {
  await apiClient(EVALUATIONS, { method: 'POST', addsRecord: true, body: JSON.stringify(input) });
}

export async function updateEvaluation(id: string, input: Partial<EvaluationInput>): Promise<void> {
  await apiClient(addressOf(id), { method: 'PATCH', body: JSON.stringify(input) });
}

export const publishEvaluation = (id: string) => updateEvaluation(id, { status: 'published' });

export async function deleteEvaluation(id: string): Promise<void> {
  await apiClient(addressOf(id), { method: 'DELETE' });
}

const addressOf = (id: string) => path`/stakeholders_dashboard/coach-evaluations/${id}/`;
