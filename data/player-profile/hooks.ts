import { useMutation } from '@tanstack/react-query';

import { playerDocumentsKey } from '@/data/player-documents/hooks';
import { HEAD_COUNTS, playerProfileKey, REGISTERS } from '@/data/players/hooks';
import { withProfile } from '@/data/players/records';
import type { Athlete, Player } from '@/data/players/records';
import { useRefresh, useSessionQuery } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';
import { TEAM_PLAYERS_KEY } from '@/data/teams/keys';

import { addPlayer, getPlayerProfile, updatePlayerProfile } from './calls';

export function usePlayerProfile(id: string) {
  return useSessionQuery({
    queryKey: playerProfileKey(id),
    queryFn: () => getPlayerProfile(id),
    enabled: id !== '',
  });
}

/** Gives the documents that the server refused; the player is added all the same. */
export function useAddPlayer() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: addPlayer,
    onSettled: () => void refresh(...REGISTERS, TEAM_PLAYERS_KEY, ...HEAD_COUNTS),
  });
}

export function useUpdatePlayerProfile() {
  return useRecordWrite({
    write: updatePlayerProfile,
    idOf: ({ playerId }) => playerId,
    lists: REGISTERS,
    toRow: (row: Player | Athlete, profile) => withProfile(row, profile),
    changes: (id) => [playerProfileKey(id), playerDocumentsKey(id)],
  });
}
