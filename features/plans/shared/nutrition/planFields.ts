import { plainNumber } from '@/core/words/digits';
import type { NutritionPlanInput } from '@/data/plans/nutrition/calls';

/** Whom the form is opened for. Height and weight may bring their units along. */
export interface FixedPlayer {
  id: string;
  name: string;
  sport: string;
  height: string;
  weight: string;
}

/** What the form holds: what is sent, and the team that the player was found in. */
export interface PlanFields extends Omit<NutritionPlanInput, 'sport'> {
  sportId: string;
  teamId: string;
}

const amountIn = (measure = '') => plainNumber(measure.split(' ')[0] ?? '', 'decimal') ?? '';

export const newPlan = (player?: FixedPlayer): PlanFields => ({
  sportId: '',
  teamId: '',
  playerId: player?.id ?? '',
  planType: '',
  goal: '',
  activityLevel: '',
  caloricState: '',
  bmr: '',
  dailyWaterIntake: '',
  mealsPerDay: '',
  period: '',
  currentWeight: amountIn(player?.weight),
  targetWeight: '',
  currentHeight: amountIn(player?.height),
  language: 'english',
});

export const isNothing = (typed: string) => typed.trim() !== '' && !(Number(typed) > 0);

export const isComplete = (fields: PlanFields): boolean =>
  [
    fields.playerId,
    fields.planType,
    fields.goal,
    fields.activityLevel,
    fields.dailyWaterIntake,
    fields.bmr,
    fields.mealsPerDay,
  ].every((entry) => entry.trim() !== '') &&
  !isNothing(fields.mealsPerDay) &&
  !isNothing(fields.period);
