/*
 * Gives screens a player's profile as a query, and its edit as a write that also brings the lists
 * of players up to date.
 */
import { playerProfileKey, REGISTERS } from '@/data/players/hooks';
import { useSessionQuery } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';
import type { RowId } from '@/data/shared/rows';
import { TEAM_PLAYERS_KEY } from '@/data/teams/keys';

import { getPlayerProfile, updatePlayerProfile } from './calls';

/**
 * An empty id sends no request.
 */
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
    lists: [...REGISTERS, TEAM_PLAYERS_KEY],
    // An edit without a name leaves the row's name as it was.
    toRow: (row: RowId & { name: string }, { name }) => ({ ...row, name: name ?? row.name }),
  });
}
