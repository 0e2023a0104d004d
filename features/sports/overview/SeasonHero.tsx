import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { DashboardHero, ErrorState, Pill } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { useSportSummary } from './hooks';
import type { SportSeasonSummary } from './records';

interface Props {
  sportId: string;
  onViewAllTeams: (() => void) | undefined;
}

/** The season in seven figures. */
export function SeasonHero({ sportId, onViewAllTeams }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { data: summary, error, refetch } = useSportSummary(sportId);
  const loading = !summary && !error;
  const count = (
    key: 'matches' | 'wins' | 'losses' | 'teams' | 'players' | 'kpis',
    onPress?: () => void,
  ) => ({
    key,
    label: t(`sports.overview.count.${key}`),
    value: summary?.[key] ?? '—',
    loading,
    onPress,
  });
  return (
    <>
      <DashboardHero
        display
        icon="insights"
        eyebrow={t('sports.overview.seasonPerformance')}
        title={summary ? `${Math.round(summary.winRate)}%` : '—'}
        subtitle={t('sports.overview.winRate')}
        headerRight={summary && <SeasonBadge {...summary} />}
        loading={loading}
        counts={[
          count('matches'),
          count('wins'),
          count('losses'),
          count('teams', onViewAllTeams),
          count('players', wayTo('/athletes', { tab: 'athletes' })),
          count('kpis'),
        ]}
      />
      {!summary && error && (
        <ErrorState error={error} title={t('sports.overview.loadSummaryError')} onRetry={refetch} compact />
      )}
    </>
  );
}

function SeasonBadge({ startDate, endDate }: SportSeasonSummary) {
  if (!startDate || !endDate) return null;
  return (
    <Pill
      label={inOneLine([`${monthOf(startDate)}–${monthOf(endDate)}`])}
      color={colors.onBrand}
      background={colors.brandFillStrong}
    />
  );
}

/** "09/2025" */
function monthOf(date: string): string {
  const [year, month] = date.split('-');
  return month ? `${month}/${year}` : date;
}
