import { useSessionQuery } from '@/data/shared/hooks';

import {
  fetchAveragePerformance,
  fetchLeaderboard,
  fetchPlayersCount,
  fetchSportsCount,
  fetchTeamsCount,
} from './calls';
import type { MetricFilter } from './records';

const metric =
  <Data>(name: string, fetch: (filter: MetricFilter) => Promise<Data>) =>
  (filter: MetricFilter) => ({
    queryKey: ['dashboard', name, filter.year, filter.country ?? null, filter.is_active ?? null],
    queryFn: () => fetch(filter),
  });

const playersCount = metric('players-count', fetchPlayersCount);
const teamsCount = metric('teams-count', fetchTeamsCount);
const sportsCount = metric('sports-count', fetchSportsCount);
const averagePerformance = metric('average-performance', fetchAveragePerformance);
const leaderboard = metric('leaderboard', fetchLeaderboard);

export const usePlayersCount = (filter: MetricFilter) => useSessionQuery(playersCount(filter));
export const useTeamsCount = (filter: MetricFilter) => useSessionQuery(teamsCount(filter));
export const useSportsCount = (filter: MetricFilter) => useSessionQuery(sportsCount(filter));
export const useAveragePerformance = (filter: MetricFilter) => useSessionQuery(averagePerformance(filter));
export const useLeaderboard = (filter: MetricFilter) => useSessionQuery(leaderboard(filter));
