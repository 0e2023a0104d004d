import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';

import {
  getAchievementCategories,
  getLeaderboard,
  getPlayerLeaderboardDetail,
  getTeamLeaderboardDetail,
  getTopStatistics,
} from './calls';
import type { LeaderboardFilters } from './calls';
import type { LeaderboardKind } from './records';

/** All that is counted in points. */
export const REWARDS_QUERY_KEY = ['rewards'];

export function useLeaderboard(kind: LeaderboardKind, filters: LeaderboardFilters) {
  return usePagedQuery({
    queryKey: [...REWARDS_QUERY_KEY, 'leaderboard', kind, filters],
    search: filters.search,
    read: (page, signal) => getLeaderboard(kind, page, filters, signal),
  });
}

export const usePlayerLeaderboardDetail = (id: string) =>
  useSessionQuery({
    queryKey: [...REWARDS_QUERY_KEY, 'player', id],
    queryFn: () => getPlayerLeaderboardDetail(id),
    enabled: id !== '',
  });

export const useTeamLeaderboardDetail = (id: string) =>
  useSessionQuery({
    queryKey: [...REWARDS_QUERY_KEY, 'team', id],
    queryFn: () => getTeamLeaderboardDetail(id),
    enabled: id !== '',
  });

export const useTopStatistics = () =>
  useSessionQuery({ queryKey: [...REWARDS_QUERY_KEY, 'top'], queryFn: getTopStatistics });

export const useAchievementCategories = (enabled = true) =>
  useSessionQuery({ queryKey: ['achievement-categories'], queryFn: getAchievementCategories, enabled });
