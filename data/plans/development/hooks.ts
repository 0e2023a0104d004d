/*
 * Offers the development plans as cached queries, with separate keys for the searched list, a
 * single plan and the plans of a player, and as writes for generating and deleting them.
 */
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';

import {
  deleteDevelopmentPlan,
  generateDevelopmentPlan,
  getDevelopmentPlan,
  getDevelopmentPlans,
  getPlayerDevelopmentPlans,
} from './calls';

const DEVELOPMENT_PLANS_KEY = ['ai-plans', 'development'];
const SINGLE_PLAN_KEY = ['development-plan'];
const PLAYER_PLANS_KEY = ['player-development-plan'];

export const useDevelopmentPlans = (search: string) =>
  usePagedQuery({
    queryKey: [...DEVELOPMENT_PLANS_KEY, search],
    search,
    read: (page, signal) => getDevelopmentPlans(page, search, signal),
  });

/**
 * Stays off without a player id, whatever `enabled` says, so a screen may call it before it knows
 * the player.
 */
export const usePlayerDevelopmentPlans = (playerId: string, enabled = true) =>
  useSessionQuery({
    queryKey: [...PLAYER_PLANS_KEY, playerId],
    queryFn: () => getPlayerDevelopmentPlans(playerId),
    enabled: enabled && playerId !== '',
  });

export const useDevelopmentPlan = (id: string, enabled = true) =>
  useSessionQuery({
    queryKey: [...SINGLE_PLAN_KEY, id],
    queryFn: () => getDevelopmentPlan(id),
    enabled: enabled && id !== '',
  });

export const useGenerateDevelopmentPlan = () => useWrite(generateDevelopmentPlan, { heard: false });

/**
 * Only the plan's id goes into the request. Both keys are named without the search or the player,
 * and as beginnings of keys they cover every search and every player's list.
 */
export const useDeleteDevelopmentPlan = () =>
  useWrite(({ planId }: { planId: string; playerId: string }) => deleteDevelopmentPlan(planId), {
    heard: 'form.deleted',
    refetches: [DEVELOPMENT_PLANS_KEY, PLAYER_PLANS_KEY],
    lasts: true,
  });
