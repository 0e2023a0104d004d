import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, OverviewCard, scale, Sparkline } from '@/shell/uiKit';
import { colors } from '@/theme';

import { useSportPerformanceTrend } from './hooks';
import type { SportTrendPoint } from './records';

const HEIGHT = scale(120);

export function PerformanceTrend({ sportId }: { sportId: string }) {
  const { t } = useTranslation();
  const trend = useSportPerformanceTrend(sportId);
  const matches = trend.data?.windowSize;
  return (
    <OverviewCard
      icon="show_chart"
      title={t('sports.overview.performanceTrend')}
      trailing={matches ? t('sports.overview.lastMatches', { count: matches }) : undefined}
      query={trend}
      height={HEIGHT}
    >
      {({ points }) => <Curve points={points} />}
    </OverviewCard>
  );
}

function Curve({ points }: { points: readonly SportTrendPoint[] }) {
  const { t } = useTranslation();
  const [first, second] = points;
  if (!first) return <EmptyNote>{t('sports.overview.noTrend')}</EmptyNote>;
  if (!second) {
    const value = Math.round(first.winRate);
    return <EmptyNote>{t('sports.overview.trendSinglePoint', { value })}</EmptyNote>;
  }
  return (
    <Sparkline
      id="sport-trend"
      data={points.map(({ winRate }) => winRate)}
      labels={points.map(({ date }) => pointLabel(date))}
      color={colors.brandInk}
      height={HEIGHT}
      write={(value) => `${Math.round(value)}%`}
    />
  );
}

/** "14/03" */
function pointLabel(date: string): string {
  const [, month, day] = date.split('-');
  return day ? `${day}/${month}` : date;
}
