import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, QueryBoundary } from '@/shell/uiKit';

import { usePlayerKpis } from '../kpis/hooks';
import { KpiList } from '../kpis/KpiList';
import { Section } from '../parts/Section';

export function Evaluations({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = usePlayerKpis(playerId);
  const section = { icon: 'rate_review', title: t('player.performance.evaluations') } as const;
  const note = (text: string) => <NoteLine icon={section.icon}>{text}</NoteLine>;
  if (report.data !== undefined) {
    return (
      <KpiList
        {...section}
        playerId={playerId}
        kpis={report.data?.kpis ?? []}
        empty={note(t('player.performance.noEvaluations'))}
      />
    );
  }
  const coming = t('player.performance.loadingEvaluations');
  return (
    <Section {...section}>
      <QueryBoundary
        compact
        query={report}
        loadingLabel={coming}
        skeleton={note(coming)}
        errorTitle={t('player.performance.evaluationsError')}
      />
    </Section>
  );
}
