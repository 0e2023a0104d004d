import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { EVALUATIONS_KEY } from '../keys';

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

export const useCreateEvaluation = () => useWrite(createEvaluation);

export const useUpdateEvaluation = () =>
  useWrite(({ id, input }: { id: string; input: Partial<EvaluationInput> }) => updateEvaluation(id, input));

export const usePublishEvaluation = () =>
  useRecordWrite({
    write: publishEvaluation,
    idOf: (id) => id,
    lists: [LISTS],
    toRow: (row: CoachEvaluation) => ({ ...row, status: 'published' as const }),
  });

export const useDeleteEvaluation = () => useDeletion(deleteEvaluation, [LISTS]);
