import { View } from 'react-native';

import type { EvaluationCriterion } from '@/data/evaluations/criteria';
import { formatScore, SCORE_SCALE, scoreTone } from '@/features/evaluations/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { ProgressBar, Text, toneColors } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  criterion: EvaluationCriterion;
  score: number | null;
}

export function CriterionBar({ criterion: { label, weightPercent, max }, score }: Props) {
  const { t } = useTranslation();
  const share = score === null ? null : score / (max || 1);
  const { color } = toneColors(scoreTone(share && share * SCORE_SCALE));
  return (
    <View style={styles.criterion}>
      <View style={styles.line}>
        <Text weight="semibold" style={styles.label}>
          {label}
        </Text>
        <Text size="small" weight="bold" color={colors.accentInk}>
          {t('coachEvaluations.form.weight', { percent: weightPercent })}
        </Text>
        <Text weight="extrabold" color={color}>
          {formatScore(score)}
        </Text>
      </View>
      <ProgressBar pct={(share ?? 0) * 100} color={color} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  criterion: { gap: 7, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1 },
}));
