import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, tellFailure } from '@/shell/uiKit';

import { ALERT_STATUSES } from '../values';
import type { AlertStatus } from '../values';
import { STATUS_LOOKS } from '../words';
import { useUpdateAlertStatus } from './hooks';
import type { AnomalyAlert } from './records';

/** Every status that an alert can still be given. */
export function useStatusActions() {
  const { t } = useTranslation();
  const { mutateAsync: update } = useUpdateAlertStatus();
  const give = (id: string, status: AlertStatus) =>
    update({ id, status }).catch((failure: unknown) =>
      tellFailure(t('errors.updateFailedTitle'), failure, apiErrorText),
    );
  return (alert: AnomalyAlert | undefined) =>
    !alert || alert.noId
      ? []
      : ALERT_STATUSES.filter((status) => status !== alert.status).map((status) => ({
          status,
          ...STATUS_LOOKS[status],
          label: t(`coachEvaluations.alertStatus.${status}`),
          subtitle: t(`coachEvaluations.alertStatusHint.${status}`),
          onPress: () => void give(alert.id, status),
        }));
}

export type StatusActions = ReturnType<ReturnType<typeof useStatusActions>>;
