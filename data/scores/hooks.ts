import { useQuickWrite, useUnderway } from '@/data/shared/quickWrites';
import { useSessionQuery } from '@/data/shared/hooks';

import { getPlayerKpiMetrics, updatePlayerPkmScore } from './calls';
import type { PkmScoreInput } from './calls';
import { ratedIn, withScores } from './records';
import type { PlayerKpiScore } from './records';

/** The head of every query about ratings: whoever rates a player has all of them read again. */
export const PLAYER_KPI_METRICS_KEY = ['player-kpi-metrics'];
const SCORING = [...PLAYER_KPI_METRICS_KEY, 'scoring'];

/** What the players of a team have on a metric of a KPI. */
export const scoresQuery = (teamId: string, kpiId: string, metricId: string) => ({
  queryKey: scoresKey(teamId, kpiId, metricId),
  queryFn: () => getPlayerKpiMetrics(teamId, kpiId, metricId),
});

const scoresKey = (teamId: string, kpiId: string, metricId: string) => [
  ...PLAYER_KPI_METRICS_KEY,
  teamId,
  kpiId,
  metricId,
];

/** The scores that are being saved. */
export const useScoresUnderway = () => useUnderway<PkmScoreInput>(SCORING);

export function usePlayerKpiMetrics(teamId: string, kpiId: string, metricId: string) {
  return useSessionQuery({
    ...scoresQuery(teamId, kpiId, metricId),
    enabled: Boolean(teamId && kpiId && metricId),
  });
}

export const useUpdatePlayerPkmScore = () =>
  useQuickWrite({
    mutationKey: SCORING,
    write: updatePlayerPkmScore,
    recordOf: (score: PkmScoreInput) => `score ${score.metricId} ${ratedIn(score)}`,
    updates: (score) => [
      {
        queryKey: scoresKey(score.teamId, score.kpiId, score.metricId),
        change: (players: PlayerKpiScore[]) => withScores(players, [score]),
      },
    ],
    queryKey: PLAYER_KPI_METRICS_KEY,
  });
