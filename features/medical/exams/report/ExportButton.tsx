import { useTranslation } from '@/i18n/useTranslation';
import { Alert, apiErrorText, PrimaryAction, tellFailure } from '@/shell/uiKit';

import type { ExamReportFilters } from '../calls';
import { exportRefusalMessage, isNothingToExport } from '../failures';
import { useExportExams } from '../hooks';

/** Hands out the list as a file. */
export function ExportButton({ filters }: { filters: ExamReportFilters }) {
  const { t } = useTranslation();
  const { mutate, isPending } = useExportExams();
  const onError = (failure: Error) =>
    isNothingToExport(failure)
      ? Alert.alert(
          t('medical.examReport.exportEmptyTitle'),
          exportRefusalMessage(failure) || t('medical.examReport.exportEmptyBody'),
        )
      : tellFailure(t('medical.examReport.exportFailedTitle'), failure, apiErrorText);
  return (
    <PrimaryAction
      tone="ghost"
      icon="download"
      label={t('medical.examReport.export')}
      busy={isPending}
      onPress={() => mutate({ filters, name: t('medical.examReport.exportFileName') }, { onError })}
    />
  );
}
