import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, ChoiceSelect, FormHint, IconChip, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { CATEGORY_ICONS, ruleName } from '../words';
import { useRuleTemplates } from './hooks';
import type { AnomalyRule } from './records';

interface Props {
  value: AnomalyRule | null;
  onChange: (detector: AnomalyRule) => void;
}

/** What a new rule looks for. */
export function DetectorField({ value, onChange }: Props) {
  const { t } = useTranslation();
  const templates = useRuleTemplates();
  const detectors = templates.data ?? [];
  const loadingLabel = t('coachEvaluations.anomalies.rules.loadingTemplates');
  return (
    <QueryBoundary
      compact
      query={templates}
      loadingLabel={loadingLabel}
      skeleton={<BrandLoader size={44} label={loadingLabel} style={{ marginTop: 16 }} />}
      empty={
        detectors.length === 0 && (
          <FormHint tone="error">{t('coachEvaluations.anomalies.rules.noTemplates')}</FormHint>
        )
      }
    >
      <ChoiceSelect
        label={t('coachEvaluations.anomalies.rules.detector')}
        placeholder={t('coachEvaluations.anomalies.rules.detectorPlaceholder')}
        choices={detectors.filter(({ noId }) => !noId).map((rule) => ({ id: rule.id, name: ruleName(rule) }))}
        value={value?.id ?? ''}
        onChange={(id) => {
          const chosen = detectors.find((detector) => detector.id === id);
          if (chosen) onChange(chosen);
        }}
      />
      {value && (
        <DetectorCard
          rule={value}
          title={t(`coachEvaluations.category.${value.category}`).toUpperCase()}
          note={value.description}
        />
      )}
    </QueryBoundary>
  );
}

interface CardProps {
  rule: AnomalyRule;
  title: string;
  note: string;
}

export function DetectorCard({ rule, title, note }: CardProps) {
  return (
    <View style={styles.card}>
      <IconChip
        name={CATEGORY_ICONS[rule.category]}
        size={34}
        color={colors.brandInk}
        background={colors.tintNavy}
      />
      <View style={styles.words}>
        <Text weight="extrabold">{title}</Text>
        {note !== '' && (
          <Text size="small" color={colors.muted}>
            {note}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 12,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 2 },
}));
