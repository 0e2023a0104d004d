import type { Translate } from '@/i18n/translator';

import { periodLabel } from '@/features/evaluations/shared/words';
import type { CoachScoreRow } from './records';

export const lastEvaluated = ({ lastEvaluation: last }: CoachScoreRow, t: Translate): string =>
  last ? periodLabel(last.year, last.month, t) : t('coachEvaluations.coaches.neverEvaluated');
