export const COACHES_KEY = ['coach-eval-coaches'];
export const EVALUATIONS_KEY = ['coach-evaluations'];
export const ALERTS_KEY = ['anomaly-alerts'];
export const RULES_KEY = ['anomaly-rules'];
