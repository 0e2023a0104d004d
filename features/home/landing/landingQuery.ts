import { apiClient } from '@/core/api';
import type { MonthOfYear } from '@/core/dates/months';
import { asRecord, unwrap } from '@/core/readers';
import type { JsonRecord } from '@/core/readers';
import { queryString } from '@/data/shared/queryString';

/** What the landing page of somebody's staff is asked for. */
export interface LandingFilter extends MonthOfYear {
  team_id?: string | number | null;
}

/** Reads the landing page of a month. Only a chosen team is sent. */
export async function getLanding(address: string, filter: LandingFilter): Promise<JsonRecord | null> {
  const { month, year, team_id } = filter;
  return asRecord(unwrap(await apiClient(address + queryString({ month, year, team_id }))));
}
