import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, PrimaryAction } from '@/shell/uiKit';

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
      <View style={{ flexDirection: 'row', gap: 10 }}>
        {onAdd && <PrimaryAction shares icon="add" label={t('common.add')} onPress={onAdd} />}
        {onRun && (
          <PrimaryAction
            shares
            tone="ghost"
            icon="radar"
            label={t('coachEvaluations.anomalies.rules.runAll')}
            accessibilityLabel={t('coachEvaluations.anomalies.rules.a11yRunAll')}
            disabled={!enabled}
            onPress={onRun}
          />
        )}
      </View>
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
