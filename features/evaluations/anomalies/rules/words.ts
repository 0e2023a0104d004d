import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import type { StatusChip } from '@/shell/uiKit';

import type { AnomalyRule } from './records';

export const enabledChip = (isEnabled: boolean, t: Translate) =>
  ({
    label: t(`coachEvaluations.anomalies.rules.${isEnabled ? 'enabled' : 'disabled'}`),
    tone: isEnabled ? 'positive' : 'neutral',
  }) satisfies StatusChip;

/** "30 days" */
export function windowText(
  { timeWindowValue: value, timeWindowUnit: unit }: AnomalyRule,
  t: Translate,
): string {
  if (value === null || !unit) return '';
  return t(`coachEvaluations.anomalies.rules.summary.${unit}`, { count: value });
}

/** How strictly the rule looks, in a few words. */
export function thresholdText({ thresholds }: AnomalyRule, t: Translate): string {
  const { minimum_sessions, missed_sessions, days_without_schedule, score_percentage, consecutive_months } =
    thresholds;
  const said = [
    ['minimumSessions', minimum_sessions],
    ['missedSessions', missed_sessions],
    ['daysWithoutSchedule', days_without_schedule],
    ['scorePercentage', score_percentage],
    ['consecutiveMonths', consecutive_months],
  ] as const;
  return inOneLine(
    said.flatMap(([key, count]) =>
      count === null ? [] : t(`coachEvaluations.anomalies.rules.summary.${key}`, { count, percent: count }),
    ),
  );
}
