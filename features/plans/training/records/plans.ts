import { asRecord, pickId, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { isSet } from '@/data/shared/readers';
import type { RowId } from '@/data/shared/rows';

import { namedIn, rowsIn, textsIn, toMicroCycle, toNamedRef, toScheduleDay } from './schedule';
import type { MicroCycle, ScheduleDay } from './schedule';

/** A training plan of the club. Its id holds its kind, since a written and a generated plan may share a number. */
export interface PlanListItem extends RowId {
  card: PlanCard;
  detail: PlanDetail;
}

export interface PlanCard {
  isAi: boolean;
  title: string;
  /** The server's code, and its word for it. */
  status: string;
  statusLabel: string;
  coach: string;
  team: string;
  sport: string;
  planType: string;
  focusAreas: NamedOption[];
  startDate: string;
  endDate: string;
}

export interface PlanDetail {
  overview: PlanOverview;
  overallObjectives: string[];
  schedule: PlanSchedule;
}

export type PlanSchedule = { isAi: true; weeks: MicroCycle[] } | { isAi: false; days: ScheduleDay[] };

/** Durations are minutes, unless they say otherwise. */
export interface PlanOverview {
  objectives: string;
  durationMinutes: number;
  warmup: PhaseBlock | null;
  mainDuration: number;
  cooldown: PhaseBlock | null;
  customNotes: string;
  durationWeeks: number;
  /** Training days in each week. */
  durationDays: number;
}

export interface PhaseBlock {
  duration: number;
  description: string;
}

export function toPlanListItem(row: unknown, position: number): PlanListItem {
  const { card, detail } = asRecord(row) ?? {};
  const isAi = isSet(card, 'is_ai_training_plan');
  const id = pickId(card, ['id']);
  return {
    ...(id === null ? { id: String(position), noId: true } : { id: `${isAi ? 'ai' : 'manual'}-${id}` }),
    card: toPlanCard(card, isAi),
    detail: toPlanDetail(detail, isAi),
  };
}

function toPlanCard(card: unknown, isAi: boolean): PlanCard {
  const nameOf = (key: string) => toNamedRef(asRecord(card)?.[key])?.name ?? '';
  return {
    isAi,
    title: pickString(card, ['title']),
    status: pickString(card, ['status']),
    statusLabel: pickString(card, ['status_label', 'status']),
    coach: nameOf('coach'),
    team: nameOf('team'),
    sport: nameOf('sport'),
    planType: nameOf('plan_type'),
    focusAreas: namedIn(rowsIn(card, 'focus_areas')),
    startDate: pickString(card, ['start_date']),
    endDate: pickString(card, ['end_date']),
  };
}

/** How its schedule is written follows from the card beside it. */
function toPlanDetail(detail: unknown, isAi: boolean): PlanDetail {
  const overview = asRecord(detail)?.overview;
  const minutes = (key: string) => pickNumberOrNull(overview, [key]) ?? 0;
  const schedule = rowsIn(detail, 'schedule');
  return {
    overview: {
      objectives: pickString(overview, ['objectives']),
      durationMinutes: minutes('duration_minutes'),
      warmup: toPhaseBlock(asRecord(overview)?.warmup),
      mainDuration: minutes('main_duration'),
      cooldown: toPhaseBlock(asRecord(overview)?.cooldown),
      customNotes: pickString(overview, ['custom_notes']),
      durationWeeks: minutes('duration_weeks'),
      durationDays: minutes('duration_days'),
    },
    overallObjectives: textsIn(detail, 'overall_objectives'),
    schedule: isAi
      ? { isAi, weeks: schedule.map(toMicroCycle) }
      : { isAi, days: schedule.map(toScheduleDay) },
  };
}

const toPhaseBlock = (phase: unknown): PhaseBlock | null =>
  asRecord(phase) && {
    duration: pickNumber(phase, ['duration']),
    description: pickString(phase, ['description']),
  };

/** How many requests wait for a decision. */
export interface ApprovalSummary {
  pendingTotal: number;
  manualPending: number;
  aiPending: number;
}

export const toApprovalSummary = (summary: unknown): ApprovalSummary => ({
  pendingTotal: pickNumber(summary, ['pending_total']),
  manualPending: pickNumber(summary, ['manual_pending']),
  aiPending: pickNumber(summary, ['ai_pending']),
});
