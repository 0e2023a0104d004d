import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, QueryBoundary } from '@/shell/uiKit';

import { usePlayerKpis } from '../kpis/hooks';
import { KpiList } from '../kpis/KpiList';

export function Evaluations({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = usePlayerKpis(playerId);
  return (
    <QueryBoundary
      compact
      query={report}
      loadingLabel={t('player.performance.loadingEvaluations')}
      errorTitle={t('player.performance.evaluationsError')}
    >
      <KpiList
        playerId={playerId}
        kpis={report.data?.kpis ?? []}
        icon="rate_review"
        title={t('player.performance.evaluations')}
        empty={<NoteLine icon="rate_review">{t('player.performance.noEvaluations')}</NoteLine>}
      />
    </QueryBoundary>
  );
}
