import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { useApiErrorText, useFormSave } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

import type { ExamReviewInput } from '../calls';
import { reviewConflict } from '../failures';
import { useReviewExamReport } from '../hooks';

/** Sends a decision. Somebody else may have been quicker, and then the user hears what has been decided. */
export function useReviewSave(form: Form, onClose: () => void) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const review = useReviewExamReport();
  const textOf = (failure: Error) => {
    const conflict = reviewConflict(failure);
    if (!conflict) return errorText(failure);
    const { status, reviewedAt } = conflict;
    return t('medical.examReport.review.conflict', {
      status: status
        ? t.code('medical.examReport.verification', status)
        : t('medical.examReport.review.alreadyReviewed'),
      at: longMoment(reviewedAt),
    });
  };
  const saving = useFormSave(form, t('errors.saveFailedTitle'), onClose, { textOf, tellsInForm: true });
  return { saving, save: (decision: ExamReviewInput) => saving.send(review, decision) };
}
