import type { EvaluationTabProps } from '../tabs';

export function EvaluationTab(_props: EvaluationTabProps) {
  return null;
}
