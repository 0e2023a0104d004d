/*
 * Takes the team, sport and year with the most injuries out of one statistics query and shows them
 * side by side, or a line with a retry when loading failed.
 */
import { useToday } from '@/core/dates/useToday';
import { useMedicalStatistics } from '@/data/medical/statistics';
import type { TopEntry } from '@/data/medical/statistics';
import { useTranslation } from '@/i18n/useTranslation';
import { FailureLine } from '@/shell/uiKit';

import { Figure, Figures } from './Figure';

/** Where and when most injuries happened. */
export function TopFigures() {
  const { t } = useTranslation();
  const year = useToday().slice(0, 4);
  const { data, isLoading, isLoadingError, error, refetch } = useMedicalStatistics();
  if (isLoadingError) return <FailureLine error={error} onRetry={refetch} />;
  // Undefined data and a null entry both end at the fallback. Without a top year, the current one
  // stands with the total: 2026 and 12, say.
  const figure = (top: TopEntry | null = null, fallback: TopEntry = { name: '—', count: 0 }) => ({
    label: (top ?? fallback).name,
    value: (top ?? fallback).count,
    unit: t('medical.injuriesUnit'),
    loading: isLoading,
  });
  return (
    <Figures>
      <Figure {...figure(data?.topTeam)} note={t('medical.topTeam')} />
      <Figure {...figure(data?.topSport)} note={t('medical.topSport')} />
      <Figure
        {...figure(data?.topYear, { name: year, count: data?.totalInjuries ?? 0 })}
        note={t('medical.topYear')}
      />
    </Figures>
  );
}
