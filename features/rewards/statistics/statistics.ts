import { apiClient } from '@/core/server/api';
import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';

import { REWARDS_QUERY_KEY } from '../board/hooks';

/** What the points say of the club's sports. */
export function toStatistics(answer: unknown) {
  const opened = asRecord(unwrap(answer));
  const rows = (name: string) => pickArray(opened?.[name], []);
  const name = (row: unknown) => pickString(row, ['name'], '—');
  return {
    sportsDistribution: rows('sports_distribution').map((row) => ({
      name: name(row),
      percentage: pickNumber(asRecord(row), ['percentage']),
    })),
    categoryPerformance: rows('category_performance').map((row) => ({
      name: pickString(row, ['category'], '—'),
      playerCount: pickNumber(asRecord(row), ['player_count']),
    })),
    topSportsByEfficiency: rows('top_sports_by_efficiency').map((row, position) => ({
      name: name(row),
      playerCount: pickNumber(asRecord(row), ['player_count']),
      avgPoints: pickNumber(asRecord(row), ['avg_points']),
      rank: pickNumber(asRecord(row), ['rank'], position + 1),
    })),
    keyBusinessInsights: rows('key_business_insights').map((row) => ({
      title: pickString(row, ['title'], '—'),
      content: pickString(row, ['content']),
    })),
  };
}

export type LeaderboardStatistics = ReturnType<typeof toStatistics>;

export const useStatistics = () =>
  useSessionQuery({
    queryKey: [...REWARDS_QUERY_KEY, 'statistics'],
    queryFn: async () => toStatistics(await apiClient('/leaderboard/statistics/')),
  });
