import { playerDocumentsKey } from '@/data/player-documents/hooks';
import { playerProfileKey, REGISTERS } from '@/data/players/hooks';
import { withProfile } from '@/data/players/records';
import type { Athlete, Player } from '@/data/players/records';
import { useSessionQuery } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';

import { getPlayerProfile, updatePlayerProfile } from './calls';

export function usePlayerProfile(id: string) {
  return useSessionQuery({
    queryKey: playerProfileKey(id),
    queryFn: () => getPlayerProfile(id),
    enabled: id !== '',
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
