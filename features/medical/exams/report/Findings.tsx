import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { OverlaySection, OverlayNote, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { SeverityPill } from '../Pills';
import type { ExamDocument } from '../records';
import { flagText } from '../words';

/** What the automatic reader has made of a document. */
export function Findings(document: ExamDocument) {
  const { t } = useTranslation();
  const { severity, aiConfidence, aiSummary, reviewRequiredReason, patientNameAsWritten, reviewNotes } =
    document;
  return (
    <>
      <OverlaySection icon="biotech" title={t('medical.examReport.analysis')} />
      <View style={styles.findings}>
        {severity && <SeverityPill {...severity} />}
        {aiConfidence !== '' && (
          <Fact>
            {t('medical.examReport.field.aiConfidence', { value: t.code('medical.levels', aiConfidence) })}
          </Fact>
        )}
        {aiSummary ? <Text size="small">{aiSummary}</Text> : null}
        <OverlayNote icon="flag">{flagText(reviewRequiredReason, t)}</OverlayNote>
        {patientNameAsWritten !== '' && (
          <Fact>{t('medical.examReport.field.nameAsWritten', { name: patientNameAsWritten })}</Fact>
        )}
        {reviewNotes !== '' && <OverlayNote icon="sticky_note_2">{reviewNotes}</OverlayNote>}
      </View>
    </>
  );
}

const Fact = ({ children }: { children: string }) => (
  <Text size="small" color={colors.muted}>
    {children}
  </Text>
);

const styles = themedStyleSheet(() => ({ findings: { gap: 8, paddingTop: 8 } }));
