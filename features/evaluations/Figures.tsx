import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

import { useAnomalyDashboard } from './anomalies/alerts/hooks';
import { SEVERITIES } from './anomalies/values';
import { useCoaches } from './coaches/hooks';
import { thisYear } from './years';

/** The year in three figures, each for those who may see what it counts. */
export function Figures({ sections }: { sections: readonly string[] }) {
  const { t } = useTranslation();
  const year = thisYear();
  const [seesCoaches, seesAlerts] = [sections.includes('coaches'), sections.includes('anomalies')];
  const coaches = useCoaches({ year }, seesCoaches);
  const dashboard = useAnomalyDashboard(year, undefined, seesAlerts);
  const { bySeverity, coachesWithOpenAlerts } = dashboard.data ?? {};
  const figure = (key: 'coaches' | 'alerts' | 'flagged', value: number | undefined, loading: boolean) => ({
    label: t(`coachEvaluations.hero.${key}`),
    value,
    loading,
  });
  const alerts = bySeverity && SEVERITIES.reduce((sum, severity) => sum + bySeverity[severity], 0);
  return (
    <FigureLine
      figures={[
        ...(seesCoaches ? [figure('coaches', coaches.data?.pages[0]?.total, coaches.isLoading)] : []),
        ...(seesAlerts
          ? [
              figure('alerts', alerts, dashboard.isLoading),
              figure('flagged', coachesWithOpenAlerts?.length, dashboard.isLoading),
            ]
          : []),
      ]}
    />
  );
}
