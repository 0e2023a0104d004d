/** What the detection knows of, each in the order in which screens offer it. */
export const SEVERITIES = ['high', 'medium', 'low'] as const;
export type Severity = (typeof SEVERITIES)[number];

export const RULE_CATEGORIES = ['score', 'attendance', 'training_frequency', 'fairness', 'other'] as const;
export type RuleCategory = (typeof RULE_CATEGORIES)[number];

export const ALERT_STATUSES = ['open', 'ignored', 'resolved', 'escalated', 'dismissed'] as const;
export type AlertStatus = (typeof ALERT_STATUSES)[number];
