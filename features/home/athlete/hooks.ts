import { playerNutritionPlanKey } from '@/data/plans/nutrition/keys';
import { useSessionQuery } from '@/data/shared/hooks';

import { getLanding } from '../landing/landingQuery';
import { getNutritionToday } from './nutrition';
import { toAthleteLanding, toParentLanding } from './records';

/** The month of the athlete who is signed in. */
export const usePlayerLanding = (month: number, year: number) =>
  useSessionQuery({
    queryKey: ['player-landing', month, year],
    queryFn: async () => toAthleteLanding(await getLanding('/parent/player-landing/', { month, year })),
  });

/** The month of a parent's child. */
export const useParentLanding = (player_id: string, month: number, year: number) =>
  useSessionQuery({
    queryKey: ['parent-landing', player_id, month, year],
    queryFn: async () =>
      toParentLanding(await getLanding('/parent/parent-landing/', { player_id, month, year })),
    enabled: player_id !== '',
  });

export const useNutritionToday = (playerId: string, date: string) =>
  useSessionQuery({
    queryKey: [...playerNutritionPlanKey(playerId), date],
    queryFn: () => getNutritionToday(playerId, date),
    enabled: playerId !== '',
  });
