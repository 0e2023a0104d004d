import { asRecord, extractList, pickNumberOrNull, pickString, unwrap } from '@/core/server/readers';
import { oneOf } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { scoreIn } from '@/data/evaluations/readers';

import { RULE_CATEGORIES, SEVERITIES } from '../values';
import type { RuleCategory, Severity } from '../values';

export const RULE_SCOPES = ['coach', 'coach_player'] as const;
export const TIME_WINDOW_UNITS = ['days', 'months'] as const;
export const WINDOW_TYPES = ['monthly', 'yearly'] as const;

/** How strictly a detector looks, by the names under which that is stored. */
export const ALL_THRESHOLDS = [
  'minimum_sessions',
  'missed_sessions',
  'days_without_schedule',
  'score_percentage',
  'consecutive_months',
] as const;
export type Threshold = (typeof ALL_THRESHOLDS)[number];

/** A rule of the club, or one of the system's detectors that rules are made from. */
export interface AnomalyRule extends RowId {
  templateSlug: string;
  nameEn: string;
  nameAr: string;
  description: string;
  category: RuleCategory;
  /** Empty where the club's word isn't known. */
  severity: Severity | '';
  scope: (typeof RULE_SCOPES)[number];
  timeWindowValue: number | null;
  timeWindowUnit: (typeof TIME_WINDOW_UNITS)[number] | null;
  windowType: (typeof WINDOW_TYPES)[number] | null;
  thresholds: Record<Threshold, number | null>;
  isEnabled: boolean;
  lastRun: string | null;
}

export const toRule = (row: unknown, position: number): AnomalyRule => ({
  ...rowId(row, ['id'], position),
  templateSlug: pickString(row, ['template_slug']),
  nameEn: pickString(row, ['rule_name_en']),
  nameAr: pickString(row, ['rule_name_ar']),
  description: pickString(row, ['description']),
  category: oneOf(RULE_CATEGORIES, row, 'category', 'other'),
  severity: oneOf(SEVERITIES, row, 'severity', ''),
  scope: oneOf(RULE_SCOPES, row, 'scope', 'coach'),
  timeWindowValue: scoreIn(row, 'time_window_value'),
  timeWindowUnit: oneOf(TIME_WINDOW_UNITS, row, 'time_window_unit', null),
  windowType: oneOf(WINDOW_TYPES, row, 'window_type', null),
  thresholds: {
    minimum_sessions: scoreIn(row, 'minimum_sessions'),
    missed_sessions: scoreIn(row, 'missed_sessions'),
    days_without_schedule: scoreIn(row, 'days_without_schedule'),
    score_percentage: scoreIn(row, 'score_percentage'),
    consecutive_months: scoreIn(row, 'consecutive_months'),
  },
  isEnabled: asRecord(row)?.is_enabled === true,
  lastRun: pickString(row, ['last_run']) || null,
});

export const toRules = (answer: unknown): AnomalyRule[] => extractList(answer, []).map(toRule);

/** What a run has come to. */
export interface DetectionResult {
  /** Null when the server doesn't say. */
  alertsCreated: number | null;
}

export const toDetectionResult = (answer: unknown): DetectionResult => ({
  alertsCreated: pickNumberOrNull(unwrap(answer), [
    'alerts_created',
    'created',
    'created_count',
    'total_created',
  ]),
});
