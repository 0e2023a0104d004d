import { playerDocumentsKey } from '@/data/player-documents/hooks';
import { playerProfileKey, PLAYERS_QUERY_KEY, REGISTERS } from '@/data/players/hooks';
import { withProfile } from '@/data/players/records';
import type { Athlete, Player } from '@/data/players/records';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';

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
  return useWrite(addPlayer, () => [PLAYERS_QUERY_KEY]);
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
