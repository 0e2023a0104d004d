import { useTranslation } from '@/i18n/useTranslation';
import { askFirst } from '@/shell/uiKit';

import { useDeleteRequest, useUpdateRequestStatus } from '../hooks';
import type { PlanRequest } from '../records/requests';
import { titleOf } from '../words';
import type { Refusal } from './ReasonPromptModal';

/** What can be done with a request. `onRefuse` asks for the reason that a refusal needs. */
export function useRequestActions(onRefuse: (refusal: Refusal) => void) {
  const { t } = useTranslation();
  const { mutateAsync: decide } = useUpdateRequestStatus();
  const { mutateAsync: remove } = useDeleteRequest();

  const askToApprove = (request: PlanRequest) =>
    askFirst({
      title: t('trainingPlanner.requests.approveTitle'),
      message: t('trainingPlanner.requests.approveMessage', { title: titleOf(request, t) }),
      answer: t('trainingPlanner.requests.approve'),
      destructive: false,
      act: () => decide({ request, decision: { status: 'Approved' } }),
      failTitle: t('errors.updateFailedTitle'),
    });
  const askToRemove = (request: PlanRequest) =>
    askFirst({
      title: t('trainingPlanner.requests.deleteTitle'),
      message: t('trainingPlanner.requests.deleteMessage', { title: titleOf(request, t) }),
      act: () => remove({ request }),
    });

  return (request: PlanRequest | undefined) => {
    if (!request || request.noId) return {};
    const isOpen = request.status === 'Pending';
    return {
      approve: isOpen && {
        label: t('trainingPlanner.requests.approve'),
        icon: 'check_circle' as const,
        onPress: () => askToApprove(request),
      },
      // A generated plan is taken as it is, or not at all.
      giveBack: isOpen &&
        !request.isAi && {
          label: t('trainingPlanner.requests.returnAction'),
          icon: 'undo' as const,
          tone: 'warning' as const,
          onPress: () => onRefuse({ request, status: 'Returned' }),
        },
      reject: isOpen && {
        label: t('trainingPlanner.requests.reject'),
        icon: 'cancel' as const,
        tone: 'danger' as const,
        onPress: () => onRefuse({ request, status: 'Rejected' }),
      },
      remove: request.status !== 'Approved' && {
        label: t('common.delete'),
        icon: 'delete' as const,
        onPress: () => askToRemove(request),
      },
    };
  };
}
