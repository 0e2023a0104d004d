import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { askFirst } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { useDeleteEvaluation, usePublishEvaluation } from './hooks';
import type { CoachEvaluation } from './records';
import { introduce } from './words';

/** What the user may do with an evaluation: the same in its menu and in its sheet. Published ones stay as they are. */
export function useEvaluationActions(onEdit: (evaluation: CoachEvaluation) => void) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature('coachevaluations.editEvaluation');
  const mayPublish = useCanAccessFeature('coachevaluations.publishEvaluation');
  const mayDelete = useCanAccessFeature('coachevaluations.deleteEvaluation');
  const { mutateAsync: publish } = usePublishEvaluation();
  const { mutateAsync: remove } = useDeleteEvaluation();

  const actionsFor = (evaluation: CoachEvaluation | undefined) => {
    if (!evaluation || evaluation.noId || evaluation.status === 'published') return {};
    const { title: name, subtitle: period } = introduce(evaluation, t);
    const edit: SheetAction = {
      label: t('coachEvaluations.evaluations.edit'),
      icon: 'edit',
      subtitle: t('coachEvaluations.evaluations.editSubtitle'),
      onPress: () => onEdit(evaluation),
    };
    const publication: SheetAction = {
      label: t('coachEvaluations.evaluations.publish'),
      icon: 'publish',
      subtitle: t('coachEvaluations.evaluations.publishSubtitle'),
      onPress: () =>
        askFirst({
          title: t('coachEvaluations.evaluations.publishTitle'),
          message: t('coachEvaluations.evaluations.publishMessage', { name, period }),
          answer: t('coachEvaluations.evaluations.publish'),
          destructive: false,
          act: () => publish(evaluation.id),
          failTitle: t('errors.updateFailedTitle'),
        }),
    };
    const removal = {
      label: t('coachEvaluations.evaluations.delete'),
      icon: 'delete' as const,
      onPress: () =>
        askFirst({
          title: t('coachEvaluations.evaluations.deleteTitle'),
          message: t('coachEvaluations.evaluations.deleteMessage', { name, period }),
          act: () => remove(evaluation.id),
        }),
    };
    return {
      edit: mayEdit ? edit : undefined,
      publish: mayPublish ? publication : undefined,
      remove: mayDelete ? removal : undefined,
    };
  };
  return { actionsFor, mayAct: mayEdit || mayPublish || mayDelete };
}
