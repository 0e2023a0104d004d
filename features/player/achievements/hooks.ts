import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { useSessionQuery } from '@/data/shared/hooks';
import { isEmptyData } from '@/data/shared/readers';

import { toAchievements } from './records';

export function usePlayerAchievements(playerId: string) {
  return useSessionQuery({
    queryKey: ['player-achievements', playerId],
    queryFn: () => getPlayerAchievements(playerId),
    enabled: playerId !== '',
  });
}

/** Null when there is nothing in the answer. */
async function getPlayerAchievements(playerId: string) {
  const answer = await apiClient(path`/user-generals/player-achievements/${playerId}/`);
  return isEmptyData(answer) ? null : toAchievements(answer);
}
