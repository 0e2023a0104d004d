import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard, ViewMoreList } from '@/shell/uiKit';

import { paletteColor } from '../eventColor';
import type { NamedCount } from '../records/overview';
import { FigureRow } from './FigureRow';

export function EventsBySport({ sports }: { sports: NamedCount[] }) {
  const { t } = useTranslation();
  return (
    <PressableCard icon="bar_chart" title={t('planner.eventsBySport')}>
      <ViewMoreList
        items={sports}
        words={{
          more: (count) => t('planner.loadMoreCount', { count }),
          moreLabel: t('planner.loadMoreSports'),
          less: t('planner.showLess'),
        }}
        renderItem={({ name, count }, index) => (
          <FigureRow
            key={index}
            name={name}
            figure={count}
            unit={t('planner.eventUnit', { count })}
            color={paletteColor(name)}
          />
        )}
      />
    </PressableCard>
  );
}
