import { useTranslation } from '@/i18n/useTranslation';
import { useWayTo } from '@/shell/wayTo';

import { useExamQueueCount } from '../hooks';

/** Leads to the documents that wait, for those who may review them. */
export function useQueueAction() {
  const { t } = useTranslation();
  const count = useExamQueueCount();
  const onPress = useWayTo()('/medical-exam-review');
  const label = count
    ? t('medical.examReport.reviewQueueWithCount', { count })
    : t('medical.examReport.reviewQueue');
  return onPress && ({ icon: 'rate_review', label, onPress } as const);
}
