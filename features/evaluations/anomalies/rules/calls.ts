import type { IsoDate } from '@/core/dates/dateValues';
import { apiClient, LONG_WORK } from '@/core/server/api';
import { path } from '@/core/server/path';
import { queryString } from '@/data/shared/queryString';

import type { RuleCategory, Severity } from '../values';
import { toDetectionResult, toRules } from './records';
import type { AnomalyRule, DetectionResult, Threshold } from './records';

const RULES = '/stakeholders_dashboard/anomaly-rules/';

/** A rule as it is sent. Only the thresholds that its detector knows are among it. */
export interface RuleInput extends Partial<Record<Threshold, number | null>> {
  rule_name_en: string;
  rule_name_ar: string;
  description: string;
  severity?: Severity;
  is_enabled: boolean;
  time_window_value: number | null;
  time_window_unit: AnomalyRule['timeWindowUnit'];
  window_type: AnomalyRule['windowType'];
  /** These three only for a new rule: its detector stays. */
  from_template_id?: number;
  category?: RuleCategory;
  scope?: AnomalyRule['scope'];
}

export interface DetectionWindow {
  from_date: IsoDate;
  to_date: IsoDate;
}

export async function getRules(templatesOnly = false): Promise<AnomalyRule[]> {
  return toRules(await apiClient(RULES + queryString({ templates_only: templatesOnly || undefined })));
}

export async function createRule(input: RuleInput): Promise<void> {
  await apiClient(RULES, { method: 'POST', addsRecord: true, body: JSON.stringify(input) });
}

export async function updateRule(id: string, input: Partial<RuleInput>): Promise<void> {
  await apiClient(addressOf(id), { method: 'PATCH', body: JSON.stringify(input) });
}

export async function deleteRule(id: string): Promise<void> {
  await apiClient(addressOf(id), { method: 'DELETE' });
}

/** Looks for coaches to flag by all rules that are enabled. */
export const runAllDetection = (window: DetectionWindow) => detect(`${RULES}run-detection/`, window);

export const runRuleDetection = (ruleId: string, window: DetectionWindow) =>
  detect(path`/stakeholders_dashboard/anomaly-rules/${ruleId}/run-detection/`, window);

const detect = async (address: string, window: DetectionWindow): Promise<DetectionResult> =>
  toDetectionResult(
    await apiClient(address, { method: 'POST', body: JSON.stringify(window), timeout: LONG_WORK }),
  );

const addressOf = (id: string) => path`/stakeholders_dashboard/anomaly-rules/${id}/`;
