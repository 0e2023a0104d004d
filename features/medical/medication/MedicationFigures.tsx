import { useMedicationOverview } from '@/data/medication/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { FailureLine, FigureLine } from '@/shell/uiKit';

/** How the day stands. */
export function MedicationFigures() {
  const { t } = useTranslation();
  const { data, isLoading, isLoadingError, error, refetch } = useMedicationOverview();
  if (isLoadingError) {
    return <FailureLine error={error} title={t('medical.medication.overviewError')} onRetry={refetch} />;
  }
  return (
    <FigureLine
      figures={[
        { label: t('medical.medication.stat.players'), value: data?.totalPlayers },
        { label: t('medical.medication.stat.activeToday'), value: data?.activeToday },
        { label: t('medical.medication.stat.completedToday'), value: data?.completedToday },
        { label: t('medical.medication.stat.overdue'), value: data?.overdue },
      ].map((figure) => ({ ...figure, loading: isLoading }))}
    />
  );
}
