import { recordIn } from '@/data/shared/rows';
import { isGiven } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

import type { Severity } from '../values';
import { getRules } from './calls';
import type { RuleInput } from './calls';
import { ALL_THRESHOLDS } from './records';
import type { AnomalyRule, Threshold } from './records';

export interface Fields {
  /** The rule that is edited, or the detector that a new one is made from. */
  base: AnomalyRule | null;
  nameEn: string;
  nameAr: string;
  description: string;
  severity: Severity | '';
  isEnabled: boolean;
  windowValue: string;
  windowUnit: AnomalyRule['timeWindowUnit'];
  windowType: AnomalyRule['windowType'];
  thresholds: Record<Threshold, string>;
}

/** What each detector looks at. */
const TEMPLATE_THRESHOLDS: Partial<Record<string, readonly Threshold[]>> = {
  '': [],
  low_training_sessions: ['minimum_sessions'],
  missing_attendance: ['missed_sessions'],
  missing_training_schedule: ['days_without_schedule'],
  missing_player_evaluations: ['consecutive_months'],
  same_score_streak: ['score_percentage', 'consecutive_months'],
  suspicious_high_scores: ['score_percentage'],
};

/** A detector that came later may look at anything. */
export const thresholdsOf = ({ templateSlug }: AnomalyRule): readonly Threshold[] =>
  TEMPLATE_THRESHOLDS[templateSlug] ?? ALL_THRESHOLDS;

export const NEW_RULE: Fields = {
  base: null,
  nameEn: '',
  nameAr: '',
  description: '',
  severity: 'high',
  isEnabled: true,
  windowValue: '',
  windowUnit: null,
  windowType: null,
  thresholds: {
    minimum_sessions: '',
    missed_sessions: '',
    days_without_schedule: '',
    score_percentage: '',
    consecutive_months: '',
  },
};

const textOf = (value: number | null) => String(value ?? '');

export function fieldsOf(rule: AnomalyRule): Fields {
  const texts = ALL_THRESHOLDS.map((name) => [name, textOf(rule.thresholds[name])]);
  return {
    base: rule,
    nameEn: rule.nameEn,
    nameAr: rule.nameAr,
    description: rule.description,
    severity: rule.severity,
    isEnabled: rule.isEnabled,
    windowValue: textOf(rule.timeWindowValue),
    windowUnit: rule.timeWindowUnit,
    windowType: rule.windowType,
    thresholds: Object.fromEntries(texts) as Fields['thresholds'],
  };
}

/** The server has no call for a single rule. */
export const readFields = async (id: string): Promise<Fields> => fieldsOf(recordIn(await getRules(), id));

const numberOf = (text: string): number | null => (text.trim() ? Number(text) : null);

export const isComplete = (form: Edited<Fields>): boolean => isGiven(form, 'base', 'nameEn', 'severity');

export function toInput(fields: Fields, base: AnomalyRule, isNew: boolean): RuleInput {
  const { id, category, scope } = base;
  const limits = thresholdsOf(base).map((name) => [name, numberOf(fields.thresholds[name])]);
  return {
    rule_name_en: fields.nameEn.trim(),
    rule_name_ar: fields.nameAr.trim(),
    description: fields.description.trim(),
    severity: fields.severity || undefined,
    is_enabled: fields.isEnabled,
    time_window_value: numberOf(fields.windowValue),
    time_window_unit: fields.windowUnit,
    window_type: fields.windowType,
    ...(Object.fromEntries(limits) as Partial<Record<Threshold, number | null>>),
    ...(isNew && { from_template_id: Number(id), category, scope }),
  };
}
