import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, OverlaySection, OverlayNote } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

import { Pills } from '../Pills';
import type { ExamDocument } from '../records';
import { pagesOf, showsFindings } from '../words';
import { Findings } from './Findings';

/** What is on record about a document, its review and, for those who may know, what it says. */
export function DocumentFacts({ document }: { document: ExamDocument }) {
  const { t } = useTranslation();
  const facts = (rows: readonly (readonly [name: FieldName, icon: IconName, value: string])[]) =>
    rows.map(([name, icon, value]) => ({
      label: t(`medical.examReport.field.${name}`),
      icon,
      value: value || '—',
    }));
  return (
    <>
      <View style={{ marginBottom: 14 }}>
        <Pills status={document.documentationStatus} verification={document.verificationStatus} />
      </View>
      <DetailGrid
        items={facts([
          ['player', 'person', document.playerName],
          ['examDate', 'event', longDate(document.examDate)],
          ['doctor', 'medical_services', document.doctorName],
          ['pages', 'menu_book', pagesOf(document)],
        ])}
      />
      <OverlaySection icon="how_to_reg" title={t('medical.examReport.reviewTrail')} />
      <DetailGrid
        items={facts([
          ['reviewAction', 'gavel', t.code('medical.examReport.review.submit', document.reviewAction)],
          ['reviewedBy', 'badge', document.reviewedByName],
          ['reviewedAt', 'schedule', longDate(document.reviewedAt)],
          ['aiStatus', 'smart_toy', t.code('medical.examReport.verification', document.aiStatus)],
        ])}
      />
      {showsFindings(document) ? (
        <Findings {...document} />
      ) : (
        <OverlayNote icon="lock">{t('medical.examReport.sensitiveHidden')}</OverlayNote>
      )}
    </>
  );
}

type FieldName =
  'player' | 'examDate' | 'doctor' | 'pages' | 'reviewAction' | 'reviewedBy' | 'reviewedAt' | 'aiStatus';
