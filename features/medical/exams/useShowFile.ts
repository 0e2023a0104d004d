import { useDownload } from '@/data/shared/downloads';
import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, tellFailure } from '@/shell/uiKit';

import { openExamFile } from './calls';
import type { ExamDocument } from './records';

/** The button that hands the user the document itself. */
export function useShowFile(document: ExamDocument | undefined) {
  const { t } = useTranslation();
  const { mutate, isPending } = useDownload(`exam ${document?.id}`, openExamFile, (failure) =>
    tellFailure(t('medical.examReport.openFailedTitle'), failure, apiErrorText),
  );
  return {
    icon: 'open_in_new',
    label: t(isPending ? 'medical.examReport.opening' : 'medical.examReport.openDocument'),
    disabled: isPending || !document,
    onPress: () => document && mutate(document),
  } as const;
}
