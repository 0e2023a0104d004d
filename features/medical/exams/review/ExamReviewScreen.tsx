import { router } from 'expo-router';
import { useDeferredValue, useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/shell/params';
import { Page } from '@/shell/uiKit';

import { useExamDocument } from '../hooks';
import type { ExamDocument } from '../records';
import { ExamReviewDialog } from './ExamReviewDialog';
import { Queue } from './Queue';

/** The medical papers that the automatic reader leaves to a person. */
export function ExamReviewScreen() {
  const { t } = useTranslation();
  const { report } = useParams('/medical-exam-review');
  const linked = useExamDocument(report);
  // It belongs to the address under which it was opened: the next may lead to another document.
  const [opened, open] = useState<{ document: ExamDocument; under: string }>();
  const document = opened?.under === report ? opened.document : linked.data;
  // Nothing has been decided yet for the next one: the dialog closes in between, and begins anew.
  const isNext = useDeferredValue(report) !== report;
  const close = () => {
    open(undefined);
    // The way that led to one document leads there once.
    if (report) router.setParams({ report: undefined });
  };
  return (
    <Page title={t('medical.examReport.review.pageTitle')} back>
      <Queue onOpen={(document) => open({ document, under: report })} />
      <ExamReviewDialog document={isNext ? undefined : document} onClose={close} />
    </Page>
  );
}
