/*
 * Reads nutrition plans and plan types from the server, has it make a new plan, and sends it the
 * photo of a meal. Answers pass through the mappers in ./records and ./scan, so callers get typed
 * values and not raw JSON. What was typed into the form stays text until generateNutritionPlan
 * trims it and turns the figures into numbers. That call returns nothing, so whoever wants the new
 * plan must read it again afterwards.
 */
import type { IsoDate } from '@/core/dates/dateValues';
import { apiClient, LONG_WORK } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { asRecord, extractList, pickNumber, unwrap } from '@/core/server/readers';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { isEmptyData } from '@/data/shared/readers';

import { playerNumber } from '../player';
import { toNutritionPlan, toPlanType } from './records';
import type { NutritionPlan, NutritionPlanType } from './records';
import { toScannedMeal } from './scan';
import type { ScannedMeal } from './scan';

export interface NutritionPlanPage extends PageResult<NutritionPlan> {
  inProgress: number;
  achieved: number;
}

export async function getNutritionPlans(page = 1, signal?: AbortSignal): Promise<NutritionPlanPage> {
  const query = queryString({ page });
  const answer = await apiClient(`/stakeholders_dashboard/nutrition-plan-detailed/${query}`, { signal });
  // The two counts stand beside the list and not in its rows, so they are read from the unwrapped
  // answer, while readPage gets the answer as it came.
  const counts = unwrap(answer);
  return {
    ...readPage(answer, page, {
      keys: ['plans', 'nutrition_plans', 'results', 'data', 'items'],
      toRow: toNutritionPlan,
      totals: ['total_nutrition_plans', 'count', 'total'],
      lastPage: 80,
    }),
    inProgress: pickNumber(counts, ['current_nutrition_plans', 'in_progress', 'active']),
    achieved: pickNumber(counts, ['ended_nutrition_plans', 'achieved', 'completed']),
  };
}

/** Null for a player without a plan, for whom the server has an empty answer. */
export async function getPlayerNutritionPlan(playerId: string): Promise<NutritionPlan | null> {
  const query = queryString({ player_id: playerId });
  const plan = asRecord(unwrap(await apiClient(`/stakeholders_dashboard/player-nutrition-plan/${query}`)));
  // The id asked for is written over the one read from the row, so the plan carries it even where
  // the answer names no player. The spread has to come first for that.
  return isEmptyData(plan) ? null : { ...toNutritionPlan(plan, 0), playerId };
}

export async function getNutritionPlanTypes(language: string): Promise<NutritionPlanType[]> {
  const answer = await apiClient('/core/nutrition-plan-types/');
  // Types without a name are dropped last, after each row has had its position. With an unnamed
  // first row, the second is still mapped with position 1.
  return extractList(answer, ['plan_types', 'nutrition_plan_types', 'results', 'data', 'items'])
    .map((row, position) => toPlanType(row, position, language))
    .filter(({ name }) => name !== '');
}

/** As typed into the form. */
export interface NutritionPlanInput {
  playerId: string;
  planType: string;
  goal: string;
  activityLevel: string;
  bmr: string;
  dailyWaterIntake: string;
  sport: string;
  mealsPerDay: string;
  period: string;
  currentWeight: string;
  targetWeight: string;
  currentHeight: string;
  caloricState: string;
  /** That of the plan, whatever language the app speaks. */
  language: 'english' | 'arabic';
}

/** Takes the place of the player's plan. */
export async function generateNutritionPlan(input: NutritionPlanInput, appLanguage: string): Promise<void> {
  // JSON.stringify leaves out keys that are undefined, so a blank weight isn't sent at all. A
  // period of "0" is left out too, as 0 || undefined is undefined, whereas a weight of "0" is sent
  // as 0. An empty sport or goal goes out as empty text. playerNumber throws here, before any
  // request, for an id that isn't a whole number.
  const body = {
    player_id: playerNumber(input.playerId),
    plan_type: input.planType,
    daily_water_intake: input.dailyWaterIntake.trim(),
    activity_level: input.activityLevel.trim(),
    BMR: input.bmr.trim(),
    sport: input.sport.trim(),
    goal: input.goal.trim(),
    number_of_meals_per_day: numberIn(input.mealsPerDay),
    language: input.language,
    current_weight: numberIn(input.currentWeight),
    target_weight: numberIn(input.targetWeight),
    current_height: numberIn(input.currentHeight),
    caloric_state: input.caloricState.trim() || undefined,
    period: numberIn(input.period) || undefined,
  };
  // Two languages go along: the header follows the app, with "en" for whatever isn't "ar", and the
  // body holds the one chosen for the plan.
  await apiClient('/core/generate/nutrition-plan/', {
    method: 'POST',
    addsRecord: true,
    headers: { LANGUAGE: appLanguage === 'ar' ? 'ar' : 'en' },
    body: JSON.stringify(body),
    timeout: LONG_WORK,
  });
}

/** Nothing is sent of what was left empty. */
function numberIn(typed: string): number | undefined {
  // Number('') and Number(' ') are both 0, so blank text needs its own check or it would be sent
  // as a real zero. "82.5" gives 82.5; "abc" gives NaN and so undefined.
  const number = Number(typed);
  return typed.trim() !== '' && Number.isFinite(number) ? number : undefined;
}

export interface MealScanInput {
  playerId: string;
  date: IsoDate;
  /** Its place among the meals of the day, from 0. */
  mealIndex: number;
  /** What is on the plate, in the user's words. */
  mealChoices: string;
  image: PickedFile;
}

/**
 * Returned when the answer holds no meal, so that callers needn't handle null. It is one shared
 * object, so it mustn't be changed.
 */
const UNREADABLE: ScannedMeal = { name: '', calories: '', caloriesUnit: 'kcal', imageUrl: '', extras: [] };

export async function scanMealPhoto(input: MealScanInput): Promise<ScannedMeal> {
  const form = new FormData();
  // Form fields are text, but the id still passes through playerNumber first, so that a bad one is
  // refused before anything is sent.
  form.append('player_id', String(playerNumber(input.playerId)));
  form.append('date', input.date);
  form.append('meal_index', String(input.mealIndex));
  form.append('meal_choices', input.mealChoices.trim());
  appendFile(form, 'image', input.image);
  const answer = unwrap(
    await apiClient('/core/scan-meal-photo/', {
      method: 'POST',
      onlyAsks: true,
      body: form,
      timeout: LONG_WORK,
    }),
  );
  const record = asRecord(answer);
  // The meal is looked for under scan_meal, then under meal, and last the answer itself is taken
  // for it.
  return toScannedMeal(asRecord(record?.scan_meal) ?? asRecord(record?.meal) ?? answer) ?? UNREADABLE;
}
