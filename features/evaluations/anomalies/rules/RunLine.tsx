import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { PrimaryAction, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** How many rules would run; undefined until they are read. */
  enabled: number | undefined;
  onRun: () => void;
}

export function RunLine({ enabled, onRun }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <PrimaryAction
        tone="ghost"
        icon="radar"
        label={t('coachEvaluations.anomalies.rules.runAll')}
        accessibilityLabel={t('coachEvaluations.anomalies.rules.a11yRunAll')}
        disabled={!enabled}
        onPress={onRun}
      />
      {enabled !== undefined && (
        <Text size="small" color={colors.muted} style={styles.hint}>
          {enabled === 0
            ? t('coachEvaluations.anomalies.run.noneEnabled')
            : t('coachEvaluations.anomalies.rules.runAllHint', { count: enabled })}
        </Text>
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  hint: { flex: 1 },
}));
