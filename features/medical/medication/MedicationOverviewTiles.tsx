import { useMedicationOverview } from '@/data/medication/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, QueryBoundary } from '@/shell/uiKit';

/** How the day stands: two rows of two. */
export function MedicationOverviewTiles() {
  const { t } = useTranslation();
  const overview = useMedicationOverview();
  const { totalPlayers = 0, activeToday = 0, completedToday = 0, overdue = 0 } = overview.data ?? {};
  return (
    <QueryBoundary
      compact
      query={overview}
      loadingLabel={t('medical.medication.loadingOverview')}
      errorTitle={t('medical.medication.overviewError')}
    >
      <CountTiles>
        <CountTile icon="groups" label={t('medical.medication.stat.players')} value={totalPlayers} />
        <CountTile
          icon="medication"
          tone="info"
          label={t('medical.medication.stat.activeToday')}
          value={activeToday}
        />
      </CountTiles>
      <CountTiles>
        <CountTile
          icon="check_circle"
          tone="positive"
          label={t('medical.medication.stat.completedToday')}
          value={completedToday}
        />
        <CountTile
          icon="schedule"
          tone="negative"
          label={t('medical.medication.stat.overdue')}
          value={overdue}
        />
      </CountTiles>
    </QueryBoundary>
  );
}
