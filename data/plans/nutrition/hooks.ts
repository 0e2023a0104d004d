/*
 * Puts the nutrition calls behind React Query hooks: plans and their types are queries, making a
 * plan and scanning a photo are writes. The mutation that makes a plan and the hook that tells
 * whether one is running find each other by a shared key, so they may sit in unrelated components.
 * The same mutation lists the paged plans and the prefix of all single players' plans as what to
 * refetch.
 */
import { useIsMutating } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useTranslation } from '@/i18n/useTranslation';

import {
  generateNutritionPlan,
  getNutritionPlans,
  getNutritionPlanTypes,
  getPlayerNutritionPlan,
  scanMealPhoto,
} from './calls';
import type { NutritionPlanInput } from './calls';
import { PLAYER_NUTRITION_PLANS_KEY, playerNutritionPlanKey } from './keys';

const NUTRITION_PLANS_KEY = ['ai-plans', 'nutrition'];
/**
 * Used by both the mutation and useIsGeneratingNutritionPlan; if the two keys differed, the latter
 * would find nothing running.
 */
const NUTRITION_GENERATE_KEY = ['ai-plans', 'generate-nutrition'];

export const useNutritionPlans = () =>
  usePagedQuery({ queryKey: NUTRITION_PLANS_KEY, read: getNutritionPlans });

/** The plan of one player; null without one. */
export const usePlayerNutritionPlan = (playerId: string) =>
  useSessionQuery({
    queryKey: playerNutritionPlanKey(playerId),
    queryFn: () => getPlayerNutritionPlan(playerId),
    enabled: playerId !== '',
  });

export function useNutritionPlanTypes() {
  const { language } = useTranslation();
  // The names are picked by language when they are read, so the language belongs in the key;
  // otherwise a switch would go on showing the cached names. They count as fresh for 3,600,000 ms,
  // which is an hour.
  return useSessionQuery({
    queryKey: ['ai-plans', 'nutrition-plan-types', language],
    queryFn: () => getNutritionPlanTypes(language),
    staleTime: 3_600_000,
  });
}

/** Goes on when the form that began it has closed; the app's busy pill tells of it. */
export function useGenerateNutritionPlan() {
  const { t, language } = useTranslation();
  return useMutationOnce({
    mutationKey: NUTRITION_GENERATE_KEY,
    mutationFn: (input: NutritionPlanInput) => generateNutritionPlan(input, language),
    meta: {
      busyLabel: t('aiPlans.generateNutrition.busy'),
      doneLabel: t('aiPlans.generateNutrition.done'),
      failLabel: t('aiPlans.generateNutrition.failed'),
      refetches: [NUTRITION_PLANS_KEY, PLAYER_NUTRITION_PLANS_KEY],
      lasts: true,
    },
  });
}

/** Whether a plan is being made, for anybody or for one player, wherever that was begun. */
export const useIsGeneratingNutritionPlan = (playerId?: string) =>
  useIsMutating({
    mutationKey: NUTRITION_GENERATE_KEY,
    // A mutation's variables are the input it was called with. With playerId "5" only a plan being
    // made for "5" counts; without a playerId each running one does.
    predicate: ({ state }) =>
      playerId === undefined || (state.variables as NutritionPlanInput | undefined)?.playerId === playerId,
  }) > 0;

export const useScanMealPhoto = () => useWrite(scanMealPhoto);
