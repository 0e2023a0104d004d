import { asRecord, pickArray, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import { namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface Coordinates {
  lat: number;
  lng: number;
}

export interface Branch extends RowId {
  name: string;
  club: string;
  address: string;
  sports: string[];
  teams: number;
  players: number;
  coordinates: Coordinates | null;
  inUse: boolean;
}

export interface BranchInput {
  name: string;
  /** Null for none on the map. */
  coordinates: Coordinates | null;
}

export function toBranch(row: unknown, position: number): Branch {
  return {
    ...rowId(row, ['id', 'branch_id', 'pk', 'uuid'], position),
    name: pickString(row, ['name', 'branch_name', 'title'], '—'),
    club: pickNamed(row, ['club']),
    address: pickString(row, ['address', 'location', 'full_address', 'city']),
    sports: namesOf(pickArray(row, ['sports', 'sports_list', 'supported_sports'])),
    teams: pickNumber(row, ['teams_count', 'teams', 'total_teams']),
    players: pickNumber(row, ['players_count', 'players', 'total_players']),
    coordinates: toCoordinates(asRecord(row)?.coordinates),
    inUse: asRecord(row)?.in_use === true,
  };
}

export function toCoordinates(value: unknown): Coordinates | null {
  const { lat, lng } = asRecord(value) ?? {};
  return typeof lat === 'number' && typeof lng === 'number' ? { lat, lng } : null;
}
