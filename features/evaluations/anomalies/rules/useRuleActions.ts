import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, askFirst, tellFailure } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { ruleName } from '../words';
import { useDeleteRule, useSwitchRule } from './hooks';
import type { AnomalyRule } from './records';

interface Openers {
  onEdit: (rule: AnomalyRule) => void;
  onRun: (rule: AnomalyRule) => void;
}

/** What the user may do with a rule. */
export function useRuleActions({ onEdit, onRun }: Openers) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature('coachevaluations.editRule');
  const mayDelete = useCanAccessFeature('coachevaluations.deleteRule');
  const mayRun = useCanAccessFeature('coachevaluations.runRule');
  const { mutateAsync: switchRule } = useSwitchRule();
  const { mutateAsync: remove } = useDeleteRule();

  const turn = ({ id, isEnabled }: AnomalyRule) => {
    switchRule({ id, isEnabled: !isEnabled }).catch((failure: unknown) =>
      tellFailure(t('errors.updateFailedTitle'), failure, apiErrorText),
    );
  };

  const actionsFor = (rule: AnomalyRule | undefined) => {
    if (!rule || rule.noId) return { actions: [] };
    const { isEnabled } = rule;
    const edit: SheetAction = {
      label: t('coachEvaluations.anomalies.rules.edit'),
      icon: 'edit',
      subtitle: t('coachEvaluations.anomalies.rules.editSubtitle'),
      onPress: () => onEdit(rule),
    };
    const onOff: SheetAction = {
      label: t(`coachEvaluations.anomalies.rules.${isEnabled ? 'disable' : 'enable'}`),
      icon: isEnabled ? 'pause' : 'play_arrow',
      tone: isEnabled ? 'neutral' : 'positive',
      subtitle: t(`coachEvaluations.anomalies.rules.${isEnabled ? 'disableSubtitle' : 'enableSubtitle'}`),
      onPress: () => turn(rule),
    };
    const run: SheetAction = {
      label: t('coachEvaluations.anomalies.rules.run'),
      icon: 'radar',
      disabled: !isEnabled,
      subtitle: isEnabled
        ? t('coachEvaluations.anomalies.rules.runSubtitle')
        : t('coachEvaluations.anomalies.run.ruleDisabled'),
      onPress: () => onRun(rule),
    };
    const removal = {
      label: t('coachEvaluations.anomalies.rules.delete'),
      icon: 'delete' as const,
      onPress: () =>
        askFirst({
          title: t('coachEvaluations.anomalies.rules.deleteTitle'),
          message: t('coachEvaluations.anomalies.rules.deleteMessage', { name: ruleName(rule) }),
          act: () => remove(rule.id),
        }),
    };
    return {
      actions: [...(mayEdit ? [edit, onOff] : []), ...(mayRun ? [run] : [])],
      destructive: mayDelete ? removal : undefined,
    };
  };
  return { actionsFor, mayAct: mayEdit || mayRun || mayDelete, turn: mayEdit ? turn : undefined };
}
