import { useCanAccessFeature } from '@/core/access/hooks';
import { useKpis } from '@/data/kpis/hooks';
import { useOpened } from '@/data/shared/useOpened';
import type { Sport } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PrimaryAction, QueryBoundary, SectionHead } from '@/shell/uiKit';

import type { KpiForm } from './AddKpiModal';
import { KpiCard } from './KpiCard';
import { KpiDetailsSheet } from './KpiDetailsSheet';
import { KpiMenu } from './KpiMenu';

interface Props {
  sport: Sport;
  onForm: (form: KpiForm) => void;
}

export function KpisSegment({ sport, onForm }: Props) {
  const { t } = useTranslation();
  const list = useKpis({ sports: [sport.id] });
  const kpis = list.data ?? [];
  const mayAdd = useCanAccessFeature('sports.addKpi');
  const mayEdit = useCanAccessFeature('sports.editKpi');
  const mayDelete = useCanAccessFeature('sports.deleteKpi');
  const [opened, setOpened] = useOpened(kpis);
  const [chosen, setChosen] = useOpened(kpis);
  return (
    <>
      <SectionHead icon="leaderboard" title={t('sports.kpis')}>
        {mayAdd && (
          <PrimaryAction
            icon="add"
            label={t('sports.addKpi')}
            accessibilityLabel={t('sports.a11y.addKpi')}
            onPress={() => onForm({})}
          />
        )}
      </SectionHead>
      <QueryBoundary
        compact
        query={list}
        loadingLabel={t('sports.loadingKpis')}
        errorTitle={t('sports.loadKpisError')}
        empty={
          kpis.length === 0 && (
            <EmptyState
              compact
              icon="leaderboard"
              title={t('sports.noKpisYet')}
              hint={mayAdd ? t('sports.noKpisFor', { sport: sport.name }) : undefined}
            />
          )
        }
      >
        {kpis.map((kpi) => (
          <KpiCard
            key={kpi.id}
            kpi={kpi}
            onOpen={() => setOpened(kpi)}
            onMenu={(mayEdit || mayDelete) && !kpi.noId ? () => setChosen(kpi) : undefined}
          />
        ))}
      </QueryBoundary>
      <KpiDetailsSheet kpi={opened} onClose={() => setOpened(undefined)} />
      <KpiMenu
        kpi={chosen}
        onClose={() => setChosen(undefined)}
        onEdit={mayEdit ? (kpi) => onForm({ kpi }) : undefined}
        mayDelete={mayDelete}
      />
    </>
  );
}
