import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FormHint, Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { ruleName } from '../words';
import type { AnomalyRule } from './records';

interface Props {
  rule: AnomalyRule | undefined;
  enabled: number;
  mayRun: boolean;
}

/** Which rules a detection runs. */
export function RunTarget({ rule, enabled, mayRun }: Props) {
  const { t } = useTranslation();
  const severity = rule && t(`coachEvaluations.severity.${rule.severity || 'low'}`);
  const [title, detail] = rule
    ? [ruleName(rule), t('coachEvaluations.anomalies.run.oneRuleMeta', { severity })]
    : [
        t('coachEvaluations.anomalies.run.allRules'),
        t('coachEvaluations.anomalies.run.allRulesMeta', { count: enabled }),
      ];
  return (
    <>
      <View style={styles.card}>
        <Icon name={rule ? 'rule' : 'playlist_play'} size={20} color={colors.brandInk} />
        <View style={styles.words}>
          <Text weight="extrabold">{title}</Text>
          <Text size="small" color={colors.muted}>
            {detail}
          </Text>
        </View>
      </View>
      {mayRun ? (
        <FormHint>{t('coachEvaluations.anomalies.run.writesNote')}</FormHint>
      ) : (
        <FormHint tone="error">
          {t(`coachEvaluations.anomalies.run.${rule ? 'ruleDisabled' : 'noneEnabled'}`)}
        </FormHint>
      )}
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 2 },
}));
