import { useTranslation } from '@/i18n/useTranslation';
import { ModuleHero } from '@/shell/uiKit';

import type { useRivalsLeaderboard } from './hooks';

const TOTALS = [
  ['opponents', 'rivals.rivalsCount'],
  ['played', 'rivals.played'],
  ['wins', 'rivals.wins'],
  ['draws', 'rivals.draws'],
  ['losses', 'rivals.losses'],
] as const;

/** The club's record against everybody who is listed. */
export function RivalsHero({ standings }: { standings: ReturnType<typeof useRivalsLeaderboard> }) {
  const { t } = useTranslation();
  const totals = standings.data?.totals;
  return (
    <ModuleHero
      icon="shield"
      eyebrow={t('rivals.eyebrow')}
      title={t('rivals.heroTitle')}
      subtitle={t('rivals.heroSubtitle')}
      stats={TOTALS.map(([key, label]) => ({
        key,
        label: t(label),
        value: totals?.[key] ?? '—',
        loading: standings.isLoading,
      }))}
    />
  );
}
