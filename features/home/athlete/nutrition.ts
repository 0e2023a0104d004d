import { apiClient } from '@/core/server/api';
import { asRecord, pickArray, pickString, unwrap } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';
import { queryString } from '@/data/shared/queryString';
import { firstGiven } from '@/data/shared/rows';

/** What an athlete has eaten on a day. */
export interface NutritionToday {
  /** Null without a plan that names one. */
  goal: number | null;
  ingested: number;
  unit: string;
}

export async function getNutritionToday(player_id: string, date: string): Promise<NutritionToday> {
  const query = queryString({ player_id });
  const answer = await apiClient(`/stakeholders_dashboard/player-nutrition-plan/${query}`);
  return toNutritionOf(date, unwrap(answer));
}

export function toNutritionOf(date: string, answer: unknown): NutritionToday {
  const plan = asRecord(asRecord(answer)?.plan);
  const day = asRecord(pickArray(plan?.days, []).find((row) => pickString(row, ['date']) === date));
  const meals = pickArray(day?.meals, []).map((meal) => asRecord(meal)?.scan_meal);
  return {
    goal: numberIn(day?.total_calories_intake) ?? numberIn(plan?.daily_caloric_target),
    ingested: meals.reduce<number>((total, meal) => total + (numberIn(firstGiven(meal, EATEN)) ?? 0), 0),
    unit: pickString(plan, ['calories_intake_unit'], 'kcal'),
  };
}

const EATEN = ['calories_intake', 'calories', 'total_calories', 'kcal'];
