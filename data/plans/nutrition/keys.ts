export const PLAYER_NUTRITION_PLANS_KEY = ['player-nutrition-plan'];
/** All that is read of what one player eats begins so. */
export const playerNutritionPlanKey = (playerId: string) => [...PLAYER_NUTRITION_PLANS_KEY, playerId];
