import { asRecord, pickNumber, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { listIn } from '@/data/shared/readers';
import { textOf } from '@/data/shared/rows';

/** One week of a generated plan. */
export interface MicroCycle {
  weekNumber: number;
  startDate: string;
  endDate: string;
  theme: string;
  objectives: string[];
  trainingDays: TrainingDay[];
}

export interface TrainingDay {
  date: string;
  phase: string;
  focus: string[];
  /** Minutes, as all durations of a session. */
  duration: number;
  sessions: TrainingSession[];
}

export interface TrainingSession {
  name: string;
  exercises: SessionExercise[];
}

export interface SessionExercise {
  name: string;
  duration: number;
  sets: number;
  /** A number, or a span such as "8-12". Empty when it goes by time. */
  reps: string;
}

/** One day of a plan that was written by hand. */
export interface ScheduleDay {
  day: string;
  sessions: ScheduleEntry[];
}

export interface ScheduleEntry {
  exercise: string;
  loadIntensity: string;
  repetitions: string;
  restPeriod: string;
}

/** Other fields never stand in for a list: an answer without it has none. */
export const rowsIn = (record: unknown, key: string): unknown[] => listIn(record, key);

export const textsIn = (record: unknown, key: string): string[] =>
  rowsIn(record, key).map(textOf).filter(Boolean);

/** The records that are mentioned with their ids. */
export const namedIn = (rows: readonly unknown[]): NamedOption[] =>
  toOptions(rows, ['id'], (row) => pickString(row, ['name']));

export const toNamedRef = (value: unknown): NamedOption | null => namedIn([value])[0] ?? null;

export const toMicroCycle = (week: unknown): MicroCycle => ({
  weekNumber: pickNumber(week, ['weekNumber']),
  startDate: pickString(week, ['startDate']),
  endDate: pickString(week, ['endDate']),
  theme: pickString(week, ['theme']),
  objectives: textsIn(week, 'objectives'),
  trainingDays: rowsIn(week, 'trainingDays').map(toTrainingDay),
});

const toTrainingDay = (day: unknown): TrainingDay => ({
  date: pickString(day, ['date']),
  phase: pickString(day, ['phase']),
  focus: textsIn(day, 'focus'),
  duration: pickNumber(day, ['duration']),
  sessions: rowsIn(day, 'sessions').map(toSession),
});

const toSession = (session: unknown): TrainingSession => ({
  name: pickString(session, ['name']),
  exercises: rowsIn(session, 'exercises').map(toExercise),
});

function toExercise(exercise: unknown): SessionExercise {
  const reps = textOf(asRecord(exercise)?.reps);
  return {
    name: pickString(exercise, ['name']),
    duration: pickNumber(exercise, ['duration']),
    sets: pickNumber(exercise, ['sets']),
    reps: Number(reps) === 0 ? '' : reps,
  };
}

export const toScheduleDay = (day: unknown): ScheduleDay => ({
  day: pickString(day, ['day']),
  sessions: rowsIn(day, 'sessions').map((entry) => ({
    exercise: pickString(entry, ['exercise']),
    loadIntensity: pickString(entry, ['load_intensity']),
    repetitions: pickString(entry, ['repetitions']),
    restPeriod: pickString(entry, ['rest_period']),
  })),
});
