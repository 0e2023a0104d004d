import { outerInitials } from '@/core/session/identity';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu } from '@/shell/uiKit';

import { ruleName } from '../words';
import type { AnomalyAlert } from './records';
import type { StatusActions } from './useStatusActions';
import { statusChip } from './words';

interface Props {
  /** The menu is open while there is one. */
  alert: AnomalyAlert | undefined;
  actions: StatusActions;
  onClose: () => void;
}

export function AlertMenu({ alert, actions, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ActionMenu
      visible={alert !== undefined}
      onClose={onClose}
      title={alert?.coach.name || '—'}
      subtitle={alert && ruleName(alert)}
      subtitleIcon="rule"
      avatar={alert && { initials: outerInitials(alert.coach.name), uri: alert.coach.avatarUrl }}
      status={alert && statusChip(alert.status, t)}
      actions={actions}
    />
  );
}
