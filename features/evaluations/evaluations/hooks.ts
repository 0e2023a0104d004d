import { ANALYTICS_KEY } from '@/data/evaluations/analytics';
import { PUBLISHED_KEY } from '@/data/evaluations/published';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { COACHES_KEY, EVALUATIONS_KEY } from '../keys';

import {
  createEvaluation,
  deleteEvaluation,
  getEvaluation,
  getEvaluations,
  publishEvaluation,
  updateEvaluation,
} from './calls';
import type { EvaluationFilters, EvaluationInput } from './calls';
import type { CoachEvaluation } from './records';

const LISTS = [...EVALUATIONS_KEY, 'list'];
const DETAILS = [...EVALUATIONS_KEY, 'detail'];

export function useEvaluations(filters: EvaluationFilters) {
  return usePagedQuery({
    queryKey: [...LISTS, filters],
    search: filters.search,
    read: (page, signal) => getEvaluations(page, filters, signal),
  });
}

/** Empty text while none is open. */
export function useEvaluation(id: string) {
  return useSessionQuery({
    queryKey: [...DETAILS, id],
    queryFn: () => getEvaluation(id),
    enabled: id !== '',
  });
}

/** What counts evaluations. */
const FIGURES = [COACHES_KEY, ANALYTICS_KEY];

export const useCreateEvaluation = () => useWrite(createEvaluation, () => [LISTS, ...FIGURES]);

export const useUpdateEvaluation = () =>
  useWrite(
    ({ id, input }: { id: string; input: EvaluationInput }) => updateEvaluation(id, input),
    () => [LISTS, DETAILS, ...FIGURES],
  );

export const usePublishEvaluation = () =>
  useRecordWrite({
    write: publishEvaluation,
    idOf: (id) => id,
    lists: [LISTS],
    toRow: (row: CoachEvaluation) => ({ ...row, status: 'published' as const }),
    changes: () => [DETAILS, PUBLISHED_KEY, ...FIGURES],
  });

export const useDeleteEvaluation = () => useDeletion(deleteEvaluation, [LISTS], () => FIGURES);
