import { useTranslation } from '@/i18n/useTranslation';
import { OverviewCard, scale, Sparkline } from '@/shell/uiKit';
import { colors } from '@/theme';

import { useAveragePerformance } from './hooks';

const HEIGHT = scale(120);
const LABELS = scale(17);

export function SeasonPerformance({ year }: { year: number }) {
  const { t } = useTranslation();
  return (
    <OverviewCard
      icon="show_chart"
      title={t('dashboard.seasonPerformance')}
      trailing={t('dashboard.seasonPerformanceHint')}
      query={useAveragePerformance({ year })}
      height={HEIGHT + LABELS}
    >
      {({ series, labels }) => (
        <Sparkline
          id="season"
          data={series}
          labels={labels.map((label) => t.code('dashboard.month', label))}
          color={colors.red}
          height={HEIGHT}
          write={(value) => `${Math.round(value)}%`}
        />
      )}
    </OverviewCard>
  );
}
