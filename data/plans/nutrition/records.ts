/*
 * Turns the server's rows into nutrition plans and plan types, trying several key names for many
 * of the fields. toNutritionPlan reads the row itself, then toDetail goes into the nested plan,
 * whose days go through toDay, their meals through toMeal and a meal's photo through
 * toScannedMeal. Nothing is kept between calls; a row's position serves only to give it an id.
 */
import type { IsoDate } from '@/core/dates/dateValues';
import {
  asRecord,
  pickArray,
  pickNamed,
  pickNumber,
  pickNumberOrNull,
  pickString,
} from '@/core/server/readers';
import { listIn, pickDay } from '@/data/shared/readers';
import { rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toPlanPlayer } from '../player';
import type { PlanPlayer } from '../player';
import { caloriesIn, toScannedMeal } from './scan';
import type { ScannedMeal } from './scan';

/** What a player is to eat, day by day. A player has one at most. */
export interface NutritionPlan extends RowId, PlanPlayer {
  /** In the server's words, or as a number of days. */
  period: string | number | null;
  /** Weights are in kilograms. */
  targetWeight: number | null;
  currentWeight: number | null;
  /** How far the weight has moved. */
  progress: number | null;
  status: string;
  creationDate: IsoDate;
  detail: NutritionPlanDetail;
}

export interface NutritionPlanDetail {
  goal: string;
  planType: string;
  /** In litres. */
  waterIntake: string;
  mealsPerDay: number;
  activityLevel: string;
  bmr: string;
  caloriesUnit: string;
  days: NutritionDay[];
}

export interface NutritionDay {
  date: IsoDate;
  weekday: string;
  totalCalories: string;
  explanation: string;
  /**
   * The order matters: a meal's place here is the mealIndex that its photo is sent with, so
   * sorting or filtering would tie a scan to another meal.
   */
  meals: NutritionMeal[];
}

export interface NutritionMeal {
  calories: string;
  items: string[];
  scan: ScannedMeal | null;
}

/**
 * An empty label falls through to the number because of the ||: a label "4 weeks" beside a period
 * of 30 gives "4 weeks", and 30 alone gives 30. Weights and progress may be null, which keeps an
 * unknown value apart from a real 0.
 */
export const toNutritionPlan = (row: unknown, position: number): NutritionPlan => ({
  ...rowId(row, ['id', 'plan_id', 'pk', 'uuid'], position),
  ...toPlanPlayer(row),
  period:
    pickString(row, ['period_label']) ||
    pickNumberOrNull(row, ['period', 'duration', 'duration_days', 'days']),
  targetWeight: pickNumberOrNull(row, ['target_weight', 'target']),
  currentWeight: pickNumberOrNull(row, ['current_weight', 'current']),
  progress: pickNumberOrNull(row, ['progress', 'progress_weight', 'weight_change']),
  status: pickString(row, ['status', 'plan_status', 'state']),
  creationDate: pickDay(row, ['creation_date', 'created_at', 'created_date', 'date']),
  detail: toDetail(row),
});

function toDetail(row: unknown): NutritionPlanDetail {
  // Only the days and the calorie unit lie in the nested plan; the goal, the water and the rest
  // are on the row. A row without a plan is still mapped, with "kcal" as its unit.
  const plan = asRecord(asRecord(row)?.plan);
  return {
    goal: pickString(row, ['goal']),
    planType: pickNamed(row, ['plan_type', 'plan_type_name']),
    waterIntake: pickString(row, ['daily_water_intake', 'water_intake']),
    mealsPerDay: pickNumber(row, ['number_of_meals_per_day', 'meals_per_day']),
    activityLevel: pickString(row, ['activity_level']),
    bmr: pickString(row, ['BMR', 'bmr']),
    caloriesUnit: pickString(plan, ['calories_intake_unit'], 'kcal'),
    days: pickArray(plan, ['days']).map(toDay),
  };
}

/**
 * This constant and toMeal stand below the functions that use them, which works as long as no row
 * is mapped while the module is still loading.
 */
const toDay = (row: unknown): NutritionDay => ({
  date: pickDay(row, ['date']),
  weekday: pickString(row, ['weekday', 'day']),
  totalCalories: caloriesIn(row, ['total_calories_intake', 'total_calories']),
  explanation: pickString(row, ['explanation', 'notes']),
  meals: listIn(row, 'meals').map(toMeal),
});

/**
 * Items may be numbers or missing: ['Rice', 2, null] becomes ['Rice', '2']. The scan is null for a
 * meal without a photo's reading and also for an empty one.
 */
const toMeal = (row: unknown): NutritionMeal => ({
  calories: caloriesIn(row, ['calories_intake', 'calories']),
  items: pickArray(row, ['meal_description', 'items', 'description']).map(textOf).filter(Boolean),
  scan: toScannedMeal(asRecord(row)?.scan_meal),
});

/** What kind of plan the server can make. */
export interface NutritionPlanType {
  id: string;
  name: string;
  description: string;
}

export function toPlanType(row: unknown, position: number, language: string): NutritionPlanType {
  const tongues = language === 'ar' ? ['ar', 'en'] : ['en', 'ar'];
  // For "ar" a name is sought as ar_name, en_name and then name; for other languages en_name comes
  // first. A type with a single translation is thus shown in that one and not left blank.
  const said = (field: string) => pickString(row, [...tongues.map((tongue) => `${tongue}_${field}`), field]);
  return {
    id: rowId(row, ['id', 'pk'], position).id,
    name: said('name'),
    description: said('description'),
  };
}
