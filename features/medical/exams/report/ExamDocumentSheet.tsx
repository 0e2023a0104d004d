import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, DetailSheet, QueryBoundary } from '@/shell/uiKit';

import { useExamDocument } from '../hooks';
import { useShowFile } from '../useShowFile';
import { DocumentFacts } from './DocumentFacts';

interface Props {
  /** The sheet is open while there is one. */
  reportId: string;
  onClose: () => void;
}

/** One filed document: its file, and what has been made of it. */
export function ExamDocumentSheet({ reportId, onClose }: Props) {
  const { t } = useTranslation();
  const query = useExamDocument(reportId);
  const { data } = query;
  const showFile = useShowFile(data);
  return (
    <DetailSheet
      visible={reportId !== ''}
      onClose={onClose}
      eyebrow={t('medical.examReport.documentEyebrow')}
      icon="description"
      title={data?.examinationName || t('medical.examReport.documentTitle')}
      subtitle={data?.originalFilename}
      actions={data && [{ ...showFile, tone: 'navy', keepOpen: true }]}
    >
      <QueryBoundary
        compact
        query={query}
        loadingLabel={t('medical.examReport.loadingDocument')}
        skeleton={<BrandLoader label={t('medical.examReport.loadingDocument')} />}
        errorTitle={t('medical.examReport.documentError')}
      >
        {data && <DocumentFacts document={data} />}
      </QueryBoundary>
    </DetailSheet>
  );
}
