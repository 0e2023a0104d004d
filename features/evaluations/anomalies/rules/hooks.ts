import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { RULES_KEY } from '../../keys';

import { createRule, deleteRule, getRules, runAllDetection, runRuleDetection, updateRule } from './calls';
import type { DetectionWindow, RuleInput } from './calls';
import type { AnomalyRule } from './records';

const CLUB_RULES = [...RULES_KEY, 'club'];

export function useRules() {
  return useSessionQuery({ queryKey: CLUB_RULES, queryFn: () => getRules() });
}

const AN_HOUR = 60 * 60_000;

/** The detectors that new rules are made from. */
export function useRuleTemplates() {
  return useSessionQuery({
    queryKey: [...RULES_KEY, 'templates'],
    queryFn: () => getRules(true),
    staleTime: AN_HOUR,
  });
}

export const useCreateRule = () => useWrite(createRule);

export const useUpdateRule = () =>
  useWrite(({ id, input }: { id: string; input: Partial<RuleInput> }) => updateRule(id, input));

export const useSwitchRule = () =>
  useRecordWrite({
    write: ({ id, isEnabled }: Pick<AnomalyRule, 'id' | 'isEnabled'>) =>
      updateRule(id, { is_enabled: isEnabled }),
    idOf: ({ id }) => id,
    lists: [CLUB_RULES],
    toRow: (rule: AnomalyRule, { isEnabled }) => ({ ...rule, isEnabled }),
    refetches: [],
  });

export const useDeleteRule = () => useDeletion(deleteRule, [CLUB_RULES]);

export const useRunDetection = () =>
  useWrite(
    ({ ruleId, window }: { ruleId?: string; window: DetectionWindow }) =>
      ruleId ? runRuleDetection(ruleId, window) : runAllDetection(window),
    { heard: false },
  );
