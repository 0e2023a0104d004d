import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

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
    <FigureLine
      figures={TOTALS.map(([key, label]) => ({
        label: t(label),
        value: totals?.[key],
        loading: standings.isLoading,
      }))}
    />
  );
}
