import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst, failureMessage } from '@/shell/uiKit';

import { useDeactivateWorkflow, useDeleteWorkflow } from '../hooks';
import type { Workflow } from '../records/workflow';

interface Props {
  visible: boolean;
  workflow: Workflow;
  onClose: () => void;
  onEdit: () => void;
}

/** What can be done with a template. */
export function WorkflowActionsMenu({ visible, workflow, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: deactivate } = useDeactivateWorkflow();
  const { mutateAsync: remove } = useDeleteWorkflow();
  const { id, name, activeRequests, isActive } = workflow;
  return (
    <ActionMenu
      visible={visible}
      onClose={onClose}
      icon="account_tree"
      title={name}
      subtitle={t(activeRequests === 1 ? 'workflows.activeRequestCount' : 'workflows.activeRequestsCount', {
        count: activeRequests,
      })}
      status={{
        label: t(isActive ? 'common.active' : 'common.inactive'),
        tone: isActive ? 'positive' : 'negative',
      }}
      actions={[
        { icon: 'edit', label: t('common.edit'), onPress: onEdit },
        {
          icon: 'block',
          tone: 'warning',
          label: t('workflows.deactivate'),
          disabled: !isActive,
          onPress: () =>
            askFirst({
              title: t('workflows.deactivateWorkflow'),
              message: t('workflows.deactivateConfirm', { name }),
              answer: t('workflows.deactivate'),
              failTitle: t('workflows.couldNotDeactivateWorkflow'),
              failText: failureMessage,
              act: () => deactivate({ id, isActive: false }),
            }),
        },
      ]}
      destructive={{
        label: t('workflows.deleteWorkflowAction'),
        onPress: () =>
          askFirst({
            title: t('workflows.deleteWorkflow'),
            message: t('workflows.deleteConfirm', { name }),
            failTitle: t('workflows.couldNotDeleteWorkflow'),
            failText: failureMessage,
            act: () => remove(id),
          }),
      }}
    />
  );
}
