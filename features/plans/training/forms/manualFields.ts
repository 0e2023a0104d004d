import type { JsonRecord } from '@/core/server/readers';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

import type { ManualPlanInput } from '../inputs';
import type { ManualPlanContent } from '../records/requests';
import type { CoachAndTeamFields } from './CoachAndTeam';

export interface ExerciseFields {
  exercise: string;
  load_intensity: string;
  repetitions: string;
  rest_period: string;
}

const TEXTS = [
  'duration',
  'objectives',
  'warmupDuration',
  'warmupDescription',
  'mainDuration',
  'coolDownDuration',
  'coolDownDescription',
] as const;

/** Minutes are texts while they are typed. */
export interface ManualFields extends CoachAndTeamFields, Record<(typeof TEXTS)[number], string> {
  date: string;
  exercises: readonly ExerciseFields[];
  /** The session that is changed, as the server has it. */
  stored?: JsonRecord;
}

export const NEW_EXERCISE: ExerciseFields = {
  exercise: '',
  load_intensity: '',
  repetitions: '',
  rest_period: '',
};

export const newSession = (today: string): ManualFields => ({
  coach: null,
  team: null,
  date: today,
  duration: '',
  objectives: '',
  warmupDuration: '',
  warmupDescription: '',
  mainDuration: '',
  coolDownDuration: '',
  coolDownDescription: '',
  exercises: [NEW_EXERCISE],
});

export const fieldsOf = ({
  teamId,
  teamName,
  exercises,
  stored,
  ...content
}: ManualPlanContent): ManualFields => ({
  coach: null,
  team: teamId ? { id: teamId, name: teamName } : null,
  date: content.date,
  duration: String(content.duration),
  objectives: content.objectives,
  warmupDuration: String(content.warmupDuration),
  warmupDescription: content.warmupDescription,
  mainDuration: String(content.mainDuration),
  coolDownDuration: String(content.coolDownDuration),
  coolDownDescription: content.coolDownDescription,
  exercises:
    exercises.length > 0
      ? exercises.map(({ exercise, load_intensity, repetitions, rest_period }) => ({
          exercise,
          load_intensity,
          repetitions,
          rest_period,
        }))
      : [NEW_EXERCISE],
  stored,
});

const MINUTES = ['duration', 'warmupDuration', 'mainDuration', 'coolDownDuration'] as const;

const textsOf = (exercise: ExerciseFields) => Object.values(exercise).map((text: string) => text.trim());

export const isComplete = (session: Edited<ManualFields>): boolean =>
  session.values.date !== '' &&
  isGiven(session, ['team', 'coach'], ...TEXTS) &&
  MINUTES.every((name) => Number(session.values[name]) >= 0) &&
  (isKept(session, 'exercises') ||
    session.values.exercises.every((exercise) => textsOf(exercise).every(Boolean)));

export const toInput = (fields: ManualFields): ManualPlanInput => ({
  title: titleFrom(fields.objectives.trim()),
  date: fields.date,
  team_id: Number(fields.team?.id),
  duration: Number(fields.duration),
  objectives: fields.objectives.trim(),
  warmup_duration: Number(fields.warmupDuration),
  warmup_description: fields.warmupDescription.trim(),
  main_duration: Number(fields.mainDuration),
  cool_down_duration: Number(fields.coolDownDuration),
  cool_down_description: fields.coolDownDescription.trim(),
  // A session without any has an empty row.
  main_training_details: fields.exercises
    .filter((exercise) => textsOf(exercise).some(Boolean))
    .map((exercise, order) => ({
      exercise: exercise.exercise.trim(),
      load_intensity: exercise.load_intensity.trim(),
      repetitions: exercise.repetitions.trim(),
      rest_period: exercise.rest_period.trim(),
      date: fields.date,
      order,
    })),
});

/** These are always written anew: a day may have had a time. */
const ANEW = ['date', 'main_training_details'];

/** The server takes a session as a whole. What nobody has changed goes back as it came. */
export function toEdit({ start, values }: Edited<ManualFields>): ManualPlanInput {
  const input = toInput(values);
  const changed = changesIn(toInput(start), input, []);
  const kept = Object.entries(values.stored ?? {}).filter(
    ([name]) => name in input && !(name in changed) && !ANEW.includes(name),
  );
  return { ...input, ...Object.fromEntries(kept) };
}

const TITLE_LENGTH = 60;

/** A character with all that belongs to it: an emoji may be a whole chain, and a flag a pair. */
const CHARACTER =
  /(?:[\u{1f1e6}-\u{1f1ff}]{2}|.)(?:\u200d.|[\u{1f3fb}-\u{1f3ff}]|[\u{e0020}-\u{e007f}]|\ufe0f|\u20e3|[\u0300-\u036f\u064b-\u0652])*/gsu;

/** The beginning of the objectives. No character is cut in two. */
function titleFrom(objectives: string): string {
  let title = '';
  for (const character of objectives.match(CHARACTER) ?? []) {
    if (title.length + character.length > TITLE_LENGTH) break;
    title += character;
  }
  return title;
}
