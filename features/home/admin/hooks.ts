import { useSessionQuery } from '@/data/shared/hooks';

import {
  fetchAveragePerformance,
  fetchLeaderboard,
  fetchPlayersCount,
  fetchSportsCount,
  fetchTeamsCount,
} from './calls';
import type { OfYear } from './calls';

const metric = <Data>(name: string, fetch: (when: OfYear) => Promise<Data>) =>
  function useMetric({ year }: OfYear) {
    return useSessionQuery({ queryKey: ['dashboard', name, year], queryFn: () => fetch({ year }) });
  };

export const usePlayersCount = metric('players-count', fetchPlayersCount);
export const useTeamsCount = metric('teams-count', fetchTeamsCount);
export const useSportsCount = metric('sports-count', fetchSportsCount);
export const useAveragePerformance = metric('average-performance', fetchAveragePerformance);
export const useLeaderboard = metric('leaderboard', fetchLeaderboard);
