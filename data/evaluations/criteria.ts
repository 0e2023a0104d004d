/*
 * Reads the criteria for scoring coaches and cleans up the scores given by them. toCriteria works
 * on an answer already received, while getCriteria fetches one first and the hook caches it.
 * Scores refer to criteria by id.
 */
import { apiClient } from '@/core/server/api';
import { asRecord, pickArray, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';
import { useSessionQuery } from '@/data/shared/hooks';

/** What coaches are scored by. */
export interface EvaluationCriterion {
  id: string;
  label: string;
  weightPercent: number;
  min: number;
  max: number;
}

/** By the id of the criterion; one without a score is absent. */
export type CriterionScores = Readonly<Record<string, number>>;

/**
 * Entries that numberIn cannot read are left out. The check is against null, so a score of 0 is
 * kept.
 */
export const toCriterionScores = (value: unknown): CriterionScores =>
  Object.fromEntries(
    Object.entries(asRecord(value) ?? {}).flatMap(([id, said]) => {
      const score = numberIn(said);
      return score === null ? [] : [[id, score]];
    }),
  );

const toCriterion = (row: unknown, position: number): EvaluationCriterion => ({
  id: pickId(row, ['id'], String(position)),
  label: pickString(row, ['label']),
  weightPercent: pickNumber(row, ['weight_percent']),
  min: pickNumber(row, ['score_min']),
  max: pickNumber(row, ['score_max'], 10),
});

/**
 * The position passed by map becomes the id of a criterion without one; the highest score is 10
 * unless stated.
 */
export const toCriteria = (answer: unknown): EvaluationCriterion[] =>
  pickArray(unwrap(answer), ['criteria_scores']).map(toCriterion);

export const getCriteria = async (): Promise<EvaluationCriterion[]> =>
  toCriteria(await apiClient('/stakeholders_dashboard/coach-evaluations/criteria-scores/'));

/**
 * In milliseconds: 3,600,000. For that long the cached criteria count as fresh.
 */
const AN_HOUR = 60 * 60_000;

export function useCriteria() {
  return useSessionQuery({
    queryKey: ['evaluation-criteria'],
    queryFn: getCriteria,
    staleTime: AN_HOUR,
  });
}
