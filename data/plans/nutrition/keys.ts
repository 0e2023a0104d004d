/** All that is read of what one player eats begins so. */
export const playerNutritionPlanKey = (playerId: string) => ['player-nutrition-plan', playerId];
