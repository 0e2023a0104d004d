import { View } from 'react-native';

import { humanised } from '@/core/words/capitals';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, OverlaySection, OverlayNote, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useAlert } from './hooks';

/** What the detector measured, and in which time. */
export function Evidence({ id }: { id: string }) {
  const { t } = useTranslation();
  const detail = useAlert(id);
  const { evidence = {}, periodStart = '', periodEnd = '', resolvedAt = null, status } = detail.data ?? {};
  const isOpen = status === 'open' || status === 'escalated';
  const rows = Object.entries(evidence);
  return (
    <>
      <OverlaySection
        icon="fact_check"
        title={t('coachEvaluations.anomalies.alerts.evidence')}
        count={detail.data && rows.length}
      />
      <QueryBoundary
        compact
        query={detail}
        loadingLabel={t('coachEvaluations.anomalies.alerts.loadingDetail')}
        errorTitle={t('coachEvaluations.anomalies.alerts.loadDetailError')}
      >
        {rows.length === 0 && <OverlayNote>{t('coachEvaluations.anomalies.alerts.noEvidence')}</OverlayNote>}
        {rows.map(([name, text]) => (
          <View key={name} style={styles.line}>
            <Text color={colors.muted} style={styles.name}>
              {t.code('coachEvaluations.anomalies.evidence', name, { defaultValue: humanised(name) })}
            </Text>
            <Text weight="extrabold" align="end" style={styles.value}>
              {longDate(text)}
            </Text>
          </View>
        ))}
        {(periodStart || periodEnd) !== '' && (
          <>
            <OverlaySection icon="date_range" title={t('coachEvaluations.anomalies.alerts.window')} />
            <DetailGrid
              items={[
                {
                  icon: 'first_page',
                  label: t('coachEvaluations.anomalies.alerts.windowFrom'),
                  value: longDate(periodStart) || '—',
                },
                {
                  icon: 'last_page',
                  label: t('coachEvaluations.anomalies.alerts.windowTo'),
                  value: longDate(periodEnd) || '—',
                },
              ]}
            />
          </>
        )}
        {isOpen && <OverlayNote icon="info">{t('coachEvaluations.anomalies.alerts.openNote')}</OverlayNote>}
        {!isOpen && resolvedAt && (
          <OverlayNote icon="check_circle">
            {t('coachEvaluations.anomalies.alerts.closedOn', { date: longDate(resolvedAt) })}
          </OverlayNote>
        )}
      </QueryBoundary>
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 9,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  name: { flex: 1 },
  value: { flexShrink: 1 },
}));
