import { addDays } from '../dates';
import { byId, type Table } from '../table';
import { between, pick } from './random';

interface Choice {
  id: number;
  name: string;
}

const choices = (...names: string[]): Table<Choice> =>
  byId(names.map((name, index) => ({ id: index + 1, name })));

export const planTypes = choices(
  'Preseason',
  'In season',
  'Strength and conditioning',
  'Recovery',
  'العودة بعد الإصابة',
);
export const focusAreas = choices(
  'Endurance',
  'Speed',
  'Strength',
  'Passing',
  'Finishing',
  'Defending',
  'Mobility',
);

export interface PlanWish {
  team_id: number;
  plan_type: Choice;
  focus_areas: Choice[];
  duration_weeks: number;
  /** Training days in each week. */
  duration_days: number;
  session_duration_minutes: number;
  custom_notes: string;
  include_recovery_sessions: boolean;
  intensity_preference: string;
}

type Exercise = [name: string, description: string, sets: number, reps: number | string];

const drills: Record<string, Exercise[]> = {
  Endurance: [
    ['Interval runs', 'Four minutes hard, two easy', 4, 0],
    ['Box to box', 'Steady pace', 6, 2],
  ],
  Speed: [
    ['Flying sprints', 'Full recovery between runs', 3, 5],
    ['Ladder steps', 'Quick feet', 4, 3],
  ],
  Strength: [
    ['Squats', 'Slow on the way down', 3, '8-12'],
    ['Push-ups', 'Straight back', 3, '10-15'],
  ],
  Passing: [
    ['Rondo', 'Two touches', 4, 0],
    ['Passing square', 'Both feet', 3, 12],
  ],
  Finishing: [
    ['Shots from the edge', 'First touch out of the feet', 4, 6],
    ['Crosses', 'Near post and far post', 3, 8],
  ],
  Defending: [
    ['One against one', 'Show outside', 5, 4],
    ['Shifting line', 'As one block', 3, 0],
  ],
  Mobility: [
    ['Hip openers', 'No pain', 2, 10],
    ['Hamstring flow', 'Breathe out', 2, '6-8'],
  ],
};

const themes = ['Build the base', 'More load', 'Sharpen', 'Test and rest'];

/** Writes a plan week by week, always the same one for the same wishes. */
export function generatePlan(wish: PlanWish, start: string) {
  const { duration_weeks, duration_days, session_duration_minutes: minutes, focus_areas } = wish;
  const focusOf = (place: number) => pick(focus_areas, place, duration_weeks, 401).name;

  const session = (focus: string, duration: number) => ({
    type: 'main',
    name: `${focus} block`,
    duration,
    intensity: between(5, 8, duration, focus.length),
    objectives: [`Better ${focus.toLowerCase()}`],
    exercises: (drills[focus] ?? []).map(([name, description, sets, reps]) => ({
      name,
      description,
      duration: Math.round(duration / 2),
      sets,
      reps,
    })),
  });

  const trainingDay = (week: number, place: number) => {
    const recovers = wish.include_recovery_sessions && place === duration_days - 1 && place > 0;
    const focus = recovers ? 'Mobility' : focusOf(week * 7 + place);
    return {
      day: place + 1,
      date: addDays(start, week * 7 + Math.floor((place * 7) / duration_days)),
      phase: recovers ? 'Recovery' : 'Development',
      intensity: recovers ? 'Low' : wish.intensity_preference,
      focus: [focus],
      duration: minutes,
      targetZones: [recovers ? 'Zone 1' : 'Zone 3'],
      sessions: [session(focus, minutes)],
    };
  };

  return {
    ...wish,
    plan_name: `${wish.plan_type.name}: ${focus_areas.map(({ name }) => name).join(', ')}`,
    start_date: start,
    overall_objectives: focus_areas.map(({ name }) => `Better ${name.toLowerCase()} by the last week`),
    micro_cycles: Array.from({ length: duration_weeks }, (_, week) => ({
      weekNumber: week + 1,
      startDate: addDays(start, week * 7),
      endDate: addDays(start, week * 7 + 6),
      theme: themes[week % themes.length],
      objectives: [`${duration_days} sessions without pain`, `Better ${focusOf(week * 7).toLowerCase()}`],
      trainingDays: Array.from({ length: duration_days }, (_day, place) => trainingDay(week, place)),
      loadDistribution: { high: 1, medium: duration_days - 1 },
      expectedOutcomes: ['Fitter than the week before'],
    })),
  };
}

export type GeneratedPlan = ReturnType<typeof generatePlan>;
