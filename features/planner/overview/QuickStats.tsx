import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard } from '@/shell/uiKit';

import type { PlannerOverview } from '../records/overview';
import { FigureRow } from './FigureRow';

export function QuickStats({ stats }: { stats: PlannerOverview['quickStats'] }) {
  const { t } = useTranslation();
  return (
    <PressableCard icon="insights" title={t('planner.quickStats')}>
      {stats.map(({ type, count }) => (
        <FigureRow key={type} name={t(`planner.stats.${type}`)} figure={count} />
      ))}
    </PressableCard>
  );
}
