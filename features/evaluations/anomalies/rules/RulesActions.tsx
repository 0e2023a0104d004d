import { useTranslation } from '@/i18n/useTranslation';
import { FilterLine, ListTools, NoteLine, PrimaryAction } from '@/shell/uiKit';

interface Props {
  /** How many rules would run; undefined until they are read. */
  enabled: number | undefined;
  onAdd?: () => void;
  onRun?: () => void;
}

export function RulesActions({ enabled, onAdd, onRun }: Props) {
  const { t } = useTranslation();
  if (!onAdd && !onRun) return null;
  return (
    <>
      <ListTools action={onAdd && { label: t('common.add'), onPress: onAdd }}>
        {onRun && (
          <FilterLine>
            <PrimaryAction
              tone="ghost"
              icon="radar"
              label={t('coachEvaluations.anomalies.rules.runAll')}
              accessibilityLabel={t('coachEvaluations.anomalies.rules.a11yRunAll')}
              disabled={!enabled}
              onPress={onRun}
            />
          </FilterLine>
        )}
      </ListTools>
      {onRun && enabled !== undefined && (
        <NoteLine>
          {enabled === 0
            ? t('coachEvaluations.anomalies.run.noneEnabled')
            : t('coachEvaluations.anomalies.rules.runAllHint', { count: enabled })}
        </NoteLine>
      )}
    </>
  );
}
