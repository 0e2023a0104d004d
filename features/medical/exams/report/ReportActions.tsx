import { View } from 'react-native';

import { useDownload } from '@/data/shared/downloads';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, apiErrorText, PrimaryAction, tellFailure } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { exportExamReport } from '../calls';
import type { ExamReportFilters } from '../calls';
import { exportRefusalMessage, isNothingToExport } from '../failures';
import { useExamQueueCount } from '../hooks';

/** Leads to the documents that wait, and hands out the list as a file. */
export function ReportActions({ filters }: { filters: ExamReportFilters }) {
  const { t } = useTranslation();
  const count = useExamQueueCount();
  // Only for those who may review them.
  const toQueue = useWayTo()('/medical-exam-review');
  const { mutate, isPending } = useDownload('exams', exportExamReport, (failure) =>
    isNothingToExport(failure)
      ? Alert.alert(
          t('medical.examReport.exportEmptyTitle'),
          exportRefusalMessage(failure) || t('medical.examReport.exportEmptyBody'),
        )
      : tellFailure(t('medical.examReport.exportFailedTitle'), failure, apiErrorText),
  );
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 10 }}>
      {toQueue && (
        <PrimaryAction
          tone="ghost"
          icon="rate_review"
          label={
            count
              ? t('medical.examReport.reviewQueueWithCount', { count })
              : t('medical.examReport.reviewQueue')
          }
          onPress={toQueue}
        />
      )}
      <PrimaryAction
        icon="download"
        label={t('medical.examReport.export')}
        busy={isPending}
        onPress={() => mutate(filters)}
      />
    </View>
  );
}
