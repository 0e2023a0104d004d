import { outerInitials } from '@/core/session/identity';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu } from '@/shell/uiKit';

import type { CoachEvaluation } from './records';
import type { useEvaluationActions } from './useEvaluationActions';
import { introduce } from './words';

interface Props {
  /** The menu is open while there is one. */
  evaluation: CoachEvaluation | undefined;
  actionsFor: ReturnType<typeof useEvaluationActions>['actionsFor'];
  onClose: () => void;
}

export function EvaluationMenu({ evaluation, actionsFor, onClose }: Props) {
  const { t } = useTranslation();
  const { edit, publish, remove } = actionsFor(evaluation);
  return (
    <ActionMenu
      visible={evaluation !== undefined}
      onClose={onClose}
      {...(evaluation ? introduce(evaluation, t) : { title: '' })}
      subtitleIcon="event_note"
      avatar={evaluation && { initials: outerInitials(evaluation.coachName), uri: evaluation.coachAvatarUrl }}
      actions={[edit, publish && { ...publish, tone: 'positive' as const }].filter((one) => !!one)}
      destructive={remove}
    />
  );
}
