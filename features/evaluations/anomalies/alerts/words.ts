import type { Translate } from '@/i18n/translator';
import type { StatusChip } from '@/shell/uiKit';

import type { AlertStatus } from '../values';
import { STATUS_LOOKS } from '../words';

export const statusChip = (status: AlertStatus, t: Translate) =>
  ({
    label: t(`coachEvaluations.alertStatus.${status}`),
    tone: STATUS_LOOKS[status].tone,
  }) satisfies StatusChip;
