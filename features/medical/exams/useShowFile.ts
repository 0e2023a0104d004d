import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, tellFailure } from '@/shell/uiKit';

import { useOpenExamFile } from './hooks';
import type { ExamDocument } from './records';

/** The button that hands the user the document itself. */
export function useShowFile(document: ExamDocument | undefined) {
  const { t } = useTranslation();
  const { mutate, isPending } = useOpenExamFile();
  const onError = (failure: Error) =>
    tellFailure(t('medical.examReport.openFailedTitle'), failure, apiErrorText);
  return {
    icon: 'open_in_new',
    label: t(isPending ? 'medical.examReport.opening' : 'medical.examReport.openDocument'),
    disabled: isPending || !document,
    onPress: () => document && mutate(document, { onError }),
  } as const;
}
