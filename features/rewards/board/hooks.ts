import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';

import {
  getAchievementCategories,
  getLeaderboard,
  getPlayerStanding,
  getTeamStanding,
  getTopStatistics,
} from './calls';
import type { BoardFilters } from './calls';
import type { BoardKind } from './records';

/** All that is counted in points. */
export const REWARDS_KEY = ['rewards'];

export function useLeaderboard(kind: BoardKind, filters: BoardFilters) {
  return usePagedQuery({
    queryKey: [...REWARDS_KEY, 'leaderboard', kind, filters],
    search: filters.search,
    read: (page, signal) => getLeaderboard(kind, page, filters, signal),
  });
}

export const usePlayerStanding = (id: string) =>
  useSessionQuery({
    queryKey: [...REWARDS_KEY, 'player', id],
    queryFn: () => getPlayerStanding(id),
    enabled: id !== '',
  });

export const useTeamStanding = (id: string) =>
  useSessionQuery({
    queryKey: [...REWARDS_KEY, 'team', id],
    queryFn: () => getTeamStanding(id),
    enabled: id !== '',
  });

export const useTopStatistics = () =>
  useSessionQuery({ queryKey: [...REWARDS_KEY, 'top'], queryFn: getTopStatistics });

export const useAchievementCategories = (enabled = true) =>
  useSessionQuery({ queryKey: ['achievement-categories'], queryFn: getAchievementCategories, enabled });
