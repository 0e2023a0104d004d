import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { AgreementTotals } from '../queue';
import { ratePercent } from '../status';

export function AgreementRates({ totals }: { totals: AgreementTotals }) {
  const { t } = useTranslation();
  const severity = ratePercent(totals.severityAgreementRate);
  return (
    <>
      <Rate label={t('medical.examReport.ai.severityAgreement')} percent={severity}>
        {severity !== null && <ProgressBar pct={severity} color={colors.brandInk} />}
        <Text size="caption" color={colors.muted}>
          {t('medical.examReport.ai.comparableOf', {
            count: totals.severityComparableCount,
            agreed: totals.severityAgreed,
            overridden: totals.severityOverridden,
          })}
        </Text>
      </Rate>
      <Rate label={t('medical.examReport.ai.approvalRate')} percent={ratePercent(totals.approvalRate)} />
    </>
  );
}

function Rate({ label, percent, children }: { label: string; percent: number | null; children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.rate}>
      <View style={styles.line}>
        <Text size="small" weight="bold" style={styles.label}>
          {label}
        </Text>
        <Text size="small" weight="extrabold" color={percent === null ? colors.muted : colors.ink}>
          {percent === null ? t('medical.examReport.ai.notComparable') : `${percent}%`}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  rate: { gap: 6, marginTop: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1 },
}));
