import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { useSessionQuery } from '@/data/shared/hooks';

import { toAchievements } from './records';

export function usePlayerAchievements(playerId: string) {
  return useSessionQuery({
    queryKey: ['player-achievements', playerId],
    queryFn: () => getPlayerAchievements(playerId),
    enabled: playerId !== '',
  });
}

const getPlayerAchievements = async (playerId: string) =>
  toAchievements(await apiClient(path`/user-generals/player-achievements/${playerId}/`));
