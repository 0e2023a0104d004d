import type { Translate } from '@/i18n/translator';

import type { ExamDocument } from './records';

/** Why a document waits; a code without a name is shown as it is. */
export const reasonName = (reason: string, t: Translate): string =>
  t.code('medical.examReport.reason', reason);

export const flagText = (reason: string | undefined, t: Translate): string =>
  reason
    ? t('medical.examReport.reviewNeededBecause', { reason: reasonName(reason, t) })
    : t('medical.examReport.noReviewFlags');

/** Where it stands in its file; empty when that isn't known. */
export const pagesOf = ({ pageFrom, pageTo }: ExamDocument): string =>
  pageFrom && pageTo ? `${pageFrom}–${pageTo}` : '';

/** Whether the user's role may know what the document says, be it nothing. */
export const showsFindings = (document: ExamDocument): boolean =>
  'severity' in document || 'aiSummary' in document;
