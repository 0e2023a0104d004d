import { useTranslation } from '@/i18n/useTranslation';
import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

/** Tells a generated plan from one that a coach has written. */
export function GeneratedMark() {
  const { t } = useTranslation();
  return (
    <Pill
      icon="smart_toy"
      label={t('trainingPlanner.plans.aiBadge')}
      color={colors.purple}
      background={colors.tintPurple}
      style={{ alignSelf: 'center' }}
    />
  );
}
