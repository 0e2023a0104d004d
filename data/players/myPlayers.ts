/*
 * Reads the children of the signed-in parent: the hook runs the request under one fixed key, and
 * each row of the answer is turned into a small record with an id, a name and an icon.
 */
import { apiClient } from '@/core/server/api';
import { pickArray, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** An athlete whom the signed-in parent may follow. */
export interface ChildPlayer extends RowId {
  name: string;
  iconUrl: string | null;
}

/**
 * An empty icon text becomes null, so users of the row have one case to test for.
 */
export const toChild = (row: unknown, position: number): ChildPlayer => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name'], '—'),
  iconUrl: pickString(row, ['icon_url']) || null,
});

export async function getMyPlayers(): Promise<ChildPlayer[]> {
  const answer = unwrap(await apiClient('/parent/my-players/'));
  return pickArray(answer, ['results', 'players', 'data', 'items']).map(toChild);
}

export const MY_PLAYERS_QUERY_KEY = ['parent-my-players'];

export const useMyPlayers = (enabled = true) =>
  useSessionQuery({ queryKey: MY_PLAYERS_QUERY_KEY, queryFn: getMyPlayers, enabled });
