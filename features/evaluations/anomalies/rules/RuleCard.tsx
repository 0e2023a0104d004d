import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip, MetaLine, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { CATEGORY_ICONS, ruleName, SEVERITY_TONES } from '../words';
import type { AnomalyRule } from './records';
import { RuleSwitch } from './RuleSwitch';
import { enabledChip, thresholdText, windowText } from './words';

interface Props {
  rule: AnomalyRule;
  /** Absent for whoever may not change it. */
  onSwitch?: (rule: AnomalyRule) => void;
  onMenu?: (rule: AnomalyRule) => void;
}

export const RuleCard = memo(function RuleCard({ rule, onSwitch, onMenu }: Props) {
  const { t } = useTranslation();
  const { noId, category, description, isEnabled, lastRun } = rule;
  const severity = rule.severity || 'low';
  const name = ruleName(rule);
  const [span, limits] = [windowText(rule, t), thresholdText(rule, t)];
  return (
    <RowCard
      onLongPress={onMenu && !noId ? () => onMenu(rule) : undefined}
      accessibilityHint={onMenu && t('coachEvaluations.anomalies.rules.a11yHoldHint')}
      actionsLabel={t('kit.actionsFor', { name })}
      aside={
        onSwitch && !noId && <RuleSwitch label={name} value={isEnabled} onChange={() => onSwitch(rule)} />
      }
    >
      <View style={styles.line}>
        <IconChip
          name={CATEGORY_ICONS[category]}
          size={36}
          color={isEnabled ? colors.brandInk : colors.faint}
          background={isEnabled ? colors.tintNavy : colors.tintNeutral}
        />
        <View style={styles.words}>
          <Text weight="extrabold" numberOfLines={2}>
            {name}
          </Text>
          <Text size="caption" color={colors.muted}>
            {t(`coachEvaluations.category.${category}`)}
          </Text>
        </View>
        {!onSwitch && <TonePill {...enabledChip(isEnabled, t)} />}
      </View>
      {description !== '' && (
        <Text size="small" color={colors.inkSoft} numberOfLines={2}>
          {description}
        </Text>
      )}
      <View style={styles.facts}>
        <TonePill tone={SEVERITY_TONES[severity]} label={t(`coachEvaluations.severity.${severity}`)} />
        {span !== '' && <MetaLine icon="schedule" text={span} />}
        {limits !== '' && <MetaLine icon="tune" text={limits} />}
        <MetaLine
          icon="history"
          text={
            lastRun
              ? t('coachEvaluations.anomalies.rules.lastRun', { date: longDate(lastRun) })
              : t('coachEvaluations.anomalies.rules.neverRun')
          }
        />
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 5 },
}));
