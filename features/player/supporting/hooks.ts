import { apiClient } from '@/core/server/api';
import { extractList } from '@/core/server/readers';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';

import { useReport } from '../reports';
import { toCandidates, toHelpers } from './records';

const TEAM_KEY = ['player-supporting-team'];
const CANDIDATES_KEY = ['supporting-team-candidates'];

export const usePlayerSupportingTeam = (playerId: string) =>
  useReport('supporting-team', playerId, toHelpers);

/** Whoever could look after the player too. */
export function useSupportingTeamCandidates(playerId: string) {
  return useSessionQuery({
    queryKey: [...CANDIDATES_KEY, playerId],
    queryFn: async () => {
      const query = queryString({ player_id: playerId });
      const answer = await apiClient(`/core/player/to-be-added-to-supporting-team/${query}`);
      return toCandidates(extractList(answer, ['users', 'staff', 'results', 'data', 'items']));
    },
    enabled: playerId !== '',
  });
}

interface Addition {
  playerId: string;
  userId: string;
}

export const useAddSupportingTeamMember = () =>
  useWrite(addSupportingTeamMember, {
    refetches: [TEAM_KEY, CANDIDATES_KEY],
    lasts: true,
  });

async function addSupportingTeamMember({ playerId, userId }: Addition): Promise<void> {
  const [player, user] = [idSent(playerId), idSent(userId)];
  const body = JSON.stringify({ player_id: player, player, user_id: user, user });
  await apiClient('/core/player/supporting-team/', { method: 'POST', body });
}
