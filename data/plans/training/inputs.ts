import type { JsonRecord } from '@/core/readers';
import type { NamedOption } from '@/data/shared/options';

import type { AiPlanContent, ManualExercise } from './records/requests';

/** What a coach files. */
export type PlanRequestInput =
  | { isAi: false; plan: ManualPlanInput }
  // The plan as the generator gave it, but for what the coach had chosen.
  | { isAi: true; plan: GeneratedPlan; planType: NamedOption; focusAreas: readonly NamedOption[] };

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

/** Filed is what came; what was read from it is only to be shown. */
export interface GeneratedPlan {
  asGenerated: JsonRecord;
  content: AiPlanContent;
}

export interface GeneratePlanInput {
  team_id: number;
  plan_type_id: number;
  duration_weeks: number;
  /** Training days in each week. */
  duration_days: number;
  session_duration_minutes: number;
  focus_area_ids: number[];
  custom_notes: string;
  include_recovery_sessions: boolean;
}
