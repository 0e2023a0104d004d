import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { useSessionQuery } from '@/data/shared/hooks';

import { toAchievements } from './records';

export function useAchievements(playerId: string) {
  return useSessionQuery({
    queryKey: ['player-achievements', playerId],
    queryFn: () => getAchievements(playerId),
    enabled: playerId !== '',
  });
}

const getAchievements = async (playerId: string) =>
  toAchievements(await apiClient(path`/user-generals/player-achievements/${playerId}/`));
