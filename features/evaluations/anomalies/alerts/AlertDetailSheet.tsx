import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, DetailRow, DetailSheet } from '@/shell/uiKit';

import { ruleName, SEVERITY_TONES } from '../words';
import { Evidence } from './Evidence';
import type { AnomalyAlert } from './records';
import type { StatusActions } from './useStatusActions';
import { statusChip } from './words';

interface Props {
  /** The sheet is open while there is one. */
  alert: AnomalyAlert | undefined;
  actions: StatusActions;
  onClose: () => void;
}

/** What was found, and how. */
export function AlertDetailSheet({ alert, actions, onClose }: Props) {
  const { t } = useTranslation();
  const button = (wanted: 'resolved' | 'escalated', tone: 'navy' | 'danger') =>
    actions.filter(({ status }) => status === wanted).map((action) => ({ ...action, tone }));
  return (
    <DetailSheet
      visible={alert !== undefined}
      onClose={onClose}
      eyebrow={t('coachEvaluations.anomalies.alerts.eyebrow')}
      icon="warning"
      title={alert ? ruleName(alert) : ''}
      subtitle={alert?.coach.name}
      status={alert && statusChip(alert.status, t)}
      actions={[...button('resolved', 'navy'), ...button('escalated', 'danger')]}
    >
      {alert && (
        <>
          {alert.summary !== '' && (
            <DetailRow label={t('coachEvaluations.anomalies.alerts.summary')} value={alert.summary} />
          )}
          <Facts {...alert} />
          <Evidence id={alert.id} />
        </>
      )}
    </DetailSheet>
  );
}

function Facts({ severity, status, coach, createdAt }: AnomalyAlert) {
  const { t } = useTranslation();
  const chip = statusChip(status, t);
  return (
    <DetailGrid
      items={[
        {
          icon: 'priority_high',
          label: t('coachEvaluations.anomalies.alerts.severity'),
          value: t(`coachEvaluations.severity.${severity}`),
          tone: SEVERITY_TONES[severity],
        },
        {
          icon: 'flag',
          label: t('coachEvaluations.anomalies.alerts.status'),
          value: chip.label,
          tone: chip.tone,
        },
        {
          icon: 'person',
          label: t('coachEvaluations.anomalies.alerts.coach'),
          value: coach.name || '—',
        },
        {
          icon: 'schedule',
          label: t('coachEvaluations.anomalies.alerts.raised'),
          value: longDate(createdAt) || '—',
        },
      ]}
    />
  );
}
