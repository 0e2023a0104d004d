import { asRecord, pickBoolean, pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { isSet, pickDay } from '@/data/shared/readers';
import { numberedId, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { namedIn, rowsIn, textsIn, toMicroCycle, toNamedRef } from './schedule';
import type { MicroCycle } from './schedule';

export const REQUEST_STATUSES = ['Pending', 'Approved', 'Rejected', 'Returned'] as const;
export type RequestStatus = (typeof REQUEST_STATUSES)[number];

/** What a coach wants to train, and what became of it. */
export type PlanRequest = RequestFields &
  ({ isAi: false; content: ManualPlanContent } | { isAi: true; content: AiPlanContent });

interface RequestFields extends RowId {
  requesterId: string;
  requesterName: string;
  status: RequestStatus;
  createdAt: string;
  rejectedByName: string;
  rejectionReason: string;
  returnedByName: string;
  returnReason: string;
}

/** One session, written by hand. Durations are minutes. */
export interface ManualPlanContent {
  title: string;
  date: string;
  teamId: string;
  teamName: string;
  duration: number;
  objectives: string;
  warmupDuration: number;
  warmupDescription: string;
  mainDuration: number;
  coolDownDuration: number;
  coolDownDescription: string;
  exercises: ManualExercise[];
  /** As the server has it: what the app can't read must survive a change. */
  stored: JsonRecord;
}

/** Named as the server names it, which gets it back. */
export interface ManualExercise {
  exercise: string;
  load_intensity: string;
  repetitions: string;
  rest_period: string;
  date: string;
  order: number;
}

/** Some weeks of training, written by the club's generator. */
export interface AiPlanContent {
  teamId: string;
  /** Not every server tells it. */
  teamName: string;
  planName: string;
  startDate: string;
  durationWeeks: number;
  /** Training days in each week. */
  durationDays: number;
  sessionDurationMinutes: number;
  planType: NamedOption | null;
  focusAreas: NamedOption[];
  customNotes: string;
  includeRecoverySessions: boolean;
  microCycles: MicroCycle[];
  overallObjectives: string[];
}

export function toPlanRequest(row: unknown, position: number): PlanRequest {
  const plan = asRecord(row)?.training_plan;
  const status = pickString(row, ['status']);
  const fields = {
    ...rowId(row, ['id'], position),
    requesterId: pickId(row, ['requester'], ''),
    requesterName: pickString(row, ['requester_name']),
    status: REQUEST_STATUSES.find((known) => known === status) ?? 'Pending',
    createdAt: pickString(row, ['created_at']),
    rejectedByName: pickString(row, ['rejected_by_name']),
    rejectionReason: pickString(row, ['rejection_reason']),
    returnedByName: pickString(row, ['returned_by_name']),
    returnReason: pickString(row, ['return_reason']),
  };
  return isSet(row, 'is_ai_training_plan')
    ? { ...fields, isAi: true, content: toAiPlanContent(plan) }
    : { ...fields, isAi: false, content: toManualPlanContent(plan) };
}

const teamOf = (plan: unknown) => ({
  teamId: numberedId(plan, 'team'),
  teamName: pickString(plan, ['team_name']) || pickNamed(plan, ['team']),
});

export const toManualPlanContent = (plan: unknown): ManualPlanContent => ({
  title: pickString(plan, ['title']),
  date: pickDay(plan, ['date']),
  ...teamOf(plan),
  duration: pickNumber(plan, ['duration']),
  objectives: pickString(plan, ['objectives']),
  warmupDuration: pickNumber(plan, ['warmup_duration']),
  warmupDescription: pickString(plan, ['warmup_description']),
  mainDuration: pickNumber(plan, ['main_duration']),
  coolDownDuration: pickNumber(plan, ['cool_down_duration']),
  coolDownDescription: pickString(plan, ['cool_down_description']),
  exercises: rowsIn(plan, 'main_training_details').map(toManualExercise),
  stored: asRecord(plan) ?? {},
});

const toManualExercise = (exercise: unknown, index: number): ManualExercise => ({
  exercise: pickId(exercise, ['exercise'], ''),
  load_intensity: pickId(exercise, ['load_intensity'], ''),
  repetitions: pickId(exercise, ['repetitions'], ''),
  rest_period: pickId(exercise, ['rest_period'], ''),
  date: pickString(exercise, ['date']),
  order: pickNumber(exercise, ['order'], index),
});

export const toAiPlanContent = (plan: unknown): AiPlanContent => ({
  ...teamOf(plan),
  planName: pickString(plan, ['plan_name']),
  startDate: pickString(plan, ['start_date']),
  durationWeeks: pickNumber(plan, ['duration_weeks']),
  durationDays: pickNumber(plan, ['duration_days']),
  sessionDurationMinutes: pickNumber(plan, ['session_duration_minutes']),
  planType: toNamedRef(asRecord(plan)?.plan_type),
  focusAreas: namedIn(rowsIn(plan, 'focus_areas')),
  customNotes: pickString(plan, ['custom_notes']),
  includeRecoverySessions: pickBoolean(plan, ['include_recovery_sessions']),
  microCycles: rowsIn(plan, 'micro_cycles').map(toMicroCycle),
  overallObjectives: textsIn(plan, 'overall_objectives'),
});
