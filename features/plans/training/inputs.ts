import type { JsonRecord } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';

import type { AiPlanContent, ManualExercise } from './records/requests';

/** What a coach files. */
export type PlanRequestInput = { isAi: false; plan: ManualPlanInput } | { isAi: true; plan: JsonRecord };

/** In the server's own names. Durations are minutes. */
export interface ManualPlanInput {
  title: string;
  date: string;
  team_id: number;
  duration: number;
  objectives: string;
  warmup_duration: number;
  warmup_description: string;
  main_duration: number;
  cool_down_duration: number;
  cool_down_description: string;
  main_training_details: ManualExercise[];
}

/** What a plan is generated from. */
export interface PlanWish {
  teamId: string;
  planType: NamedOption;
  focusAreas: readonly NamedOption[];
  weeks: number;
  sessionsPerWeek: number;
  sessionMinutes: number;
  notes: string;
  withRecovery: boolean;
}

export interface GeneratedPlan {
  /** The plan as it came. What was read from it is only to be shown. */
  input: PlanRequestInput;
  content: AiPlanContent;
}
