import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu } from '@/shell/uiKit';

import { CATEGORY_ICONS, ruleName } from '../words';
import type { AnomalyRule } from './records';
import type { useRuleActions } from './useRuleActions';
import { enabledChip } from './words';

interface Props {
  /** The menu is open while there is one. */
  rule: AnomalyRule | undefined;
  actionsFor: ReturnType<typeof useRuleActions>['actionsFor'];
  onClose: () => void;
}

export function RuleMenu({ rule, actionsFor, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ActionMenu
      visible={rule !== undefined}
      onClose={onClose}
      icon="rule"
      title={rule ? ruleName(rule) : ''}
      subtitle={rule && t(`coachEvaluations.category.${rule.category}`)}
      subtitleIcon={rule && CATEGORY_ICONS[rule.category]}
      status={rule && enabledChip(rule.isEnabled, t)}
      {...actionsFor(rule)}
    />
  );
}
