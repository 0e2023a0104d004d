import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { AgreementTotals } from '../queue';

/** What people decided, and where the automatic reader was wrong. */
export function AgreementBlock({ totals }: { totals: AgreementTotals }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Metric label={t('medical.examReport.ai.reviewed')} value={totals.reviewedCount} />
      <Metric label={t('medical.examReport.ai.approved')} value={totals.approved} />
      <Metric label={t('medical.examReport.ai.rejected')} value={totals.rejected} />
      <Metric label={t('medical.examReport.ai.reupload')} value={totals.reuploadRequested} />
      <Metric
        label={t('medical.examReport.ai.overConfident')}
        value={totals.aiVerifiedThenRefused}
        hint={t('medical.examReport.ai.overConfidentHint')}
        tone={colors.red}
      />
      <Metric
        label={t('medical.examReport.ai.falseAlarm')}
        value={totals.aiFlaggedThenApproved}
        hint={t('medical.examReport.ai.falseAlarmHint')}
        tone={colors.accentInk}
      />
    </View>
  );
}

interface MetricProps {
  label: string;
  value: number;
  hint?: string;
  tone?: string;
}

const Metric = ({ label, value, hint, tone = colors.ink }: MetricProps) => (
  <View accessible style={styles.metric}>
    <Text size="figure" weight="extrabold" color={tone}>
      {value}
    </Text>
    <Text size="micro" weight="bold" color={colors.muted} numberOfLines={2}>
      {label.toUpperCase()}
    </Text>
    {hint && (
      <Text size="caption" color={colors.muted}>
        {hint}
      </Text>
    )}
  </View>
);

const styles = themedStyleSheet(() => ({
  block: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 12 },
  metric: { flexGrow: 1, flexBasis: '42%', minWidth: 96, gap: 2 },
}));
