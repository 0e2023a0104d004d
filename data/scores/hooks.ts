import { useMutation } from '@tanstack/react-query';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';

import { getPlayerKpiMetrics, updatePlayerPkmScore } from './calls';

const PLAYER_KPI_METRICS_KEY = ['player-kpi-metrics'];

export function usePlayerKpiMetrics(teamId: string, kpiId: string, metricId: string) {
  return useSessionQuery({
    queryKey: [...PLAYER_KPI_METRICS_KEY, teamId, kpiId, metricId],
    queryFn: () => getPlayerKpiMetrics(teamId, kpiId, metricId),
    enabled: Boolean(teamId && kpiId && metricId),
  });
}

export function useUpdatePlayerPkmScore() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: updatePlayerPkmScore,
    // Also after a failure: a score whose note failed is stored.
    onSettled: () => refresh(PLAYER_KPI_METRICS_KEY),
  });
}
