import { useTranslation } from '@/i18n/useTranslation';
import { ModuleHero } from '@/shell/uiKit';

import { useAnomalyDashboard } from './anomalies/alerts/hooks';
import { SEVERITIES } from './anomalies/values';
import { useCoaches } from './coaches/hooks';
import { useThisYear } from './years';

/** The year in three figures, each for those who may see what it counts. */
export function Hero({ sections }: { sections: readonly string[] }) {
  const { t } = useTranslation();
  const year = useThisYear();
  const [seesCoaches, seesAlerts] = [sections.includes('coaches'), sections.includes('anomalies')];
  const coaches = useCoaches({ year }, seesCoaches);
  const dashboard = useAnomalyDashboard(year, undefined, seesAlerts);
  const { bySeverity, coachesWithOpenAlerts } = dashboard.data ?? {};
  const stat = (key: 'coaches' | 'alerts' | 'flagged', value: number | undefined, loading: boolean) => ({
    key,
    label: t(`coachEvaluations.hero.${key}`),
    value: value ?? '—',
    loading,
  });
  const alerts = bySeverity && SEVERITIES.reduce((sum, severity) => sum + bySeverity[severity], 0);
  return (
    <ModuleHero
      icon="fact_check"
      eyebrow={t('coachEvaluations.hero.eyebrow')}
      title={t('coachEvaluations.hero.title')}
      subtitle={t('coachEvaluations.hero.subtitle')}
      stats={[
        ...(seesCoaches ? [stat('coaches', coaches.data?.pages[0]?.total, coaches.isLoading)] : []),
        ...(seesAlerts
          ? [
              stat('alerts', alerts, dashboard.isLoading),
              stat('flagged', coachesWithOpenAlerts?.length, dashboard.isLoading),
            ]
          : []),
      ]}
    />
  );
}
