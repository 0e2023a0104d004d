import { formatPeriod } from '@/features/evaluations/shared/words';
import type { Translate } from '@/i18n/translator';
import type { StatusChip, Tone } from '@/shell/uiKit';

import type { CoachEvaluation, EvaluationStatus } from './records';

const TONES: Record<EvaluationStatus, Tone> = {
  draft: 'neutral',
  unpublished: 'info',
  published: 'positive',
};

/** Whatever the club calls it otherwise isn't published. */
export const statusChip = (written: CoachEvaluation['status'], t: Translate) => {
  const status = written || 'draft';
  return {
    label: t(`coachEvaluations.evaluationStatus.${status}`),
    tone: TONES[status],
  } satisfies StatusChip;
};

/** Whom an evaluation is about, and when, as menus and questions say it. */
export const introduce = ({ coachName, period, status }: CoachEvaluation, t: Translate) => ({
  title: coachName || '—',
  subtitle: formatPeriod(period, t),
  status: statusChip(status, t),
});
