import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { REWARDS_KEY } from '../board/hooks';
import { deletePointsRule, getPointsOptions, getPointsRules, savePointsRule } from './calls';

const RULES_KEY = ['points-rules'];

export const usePointsRules = () => useSessionQuery({ queryKey: RULES_KEY, queryFn: getPointsRules });

export const usePointsOptions = () =>
  useSessionQuery({ queryKey: ['points-options'], queryFn: getPointsOptions });

/** Another rule makes other boards. */
export const useSavePointsRule = () => useWrite(savePointsRule, () => [RULES_KEY, REWARDS_KEY]);
export const useDeletePointsRule = () => useDeletion(deletePointsRule, [RULES_KEY], () => [REWARDS_KEY]);
