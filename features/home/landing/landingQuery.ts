import type { MonthOfYear } from '@/core/dates/months';
import { apiClient } from '@/core/server/api';
import { asRecord, unwrap } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';

/** What a landing page is asked for. */
export interface LandingFilter extends MonthOfYear {
  /** The child that a parent follows. */
  player_id?: string;
  team_id?: string | null;
}

/** Reads the landing page of a month. Only a chosen child or team is sent. */
export async function getLanding(address: string, filter: LandingFilter): Promise<JsonRecord | null> {
  const { player_id, month, year, team_id } = filter;
  return asRecord(unwrap(await apiClient(address + queryString({ player_id, month, year, team_id }))));
}
