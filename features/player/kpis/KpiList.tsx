import type { ReactNode } from 'react';

import { useOpened } from '@/data/shared/useOpened';
import type { IconName } from '@/shell/uiKit';

import { Section } from '../parts/Section';
import { KpiCard } from './KpiCard';
import { KpiSheet } from './KpiSheet';
import type { PlayerKpi } from './records';

interface Props {
  playerId: string;
  kpis: readonly PlayerKpi[];
  icon: IconName;
  title: string;
  empty?: ReactNode;
}

/** What a player is rated on; each opens what was said about it. */
export function KpiList({ playerId, kpis, ...section }: Props) {
  const [opened, open] = useOpened(kpis);
  return (
    <>
      <Section {...section} count={kpis.length}>
        {kpis.map((kpi) => (
          <KpiCard key={kpi.id} kpi={kpi} onOpen={open} />
        ))}
      </Section>
      <KpiSheet kpi={opened} playerId={playerId} onClose={() => open(undefined)} />
    </>
  );
}
