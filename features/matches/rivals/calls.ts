import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { extractList, unwrap } from '@/core/server/readers';
import { appendThere } from '@/data/shared/forms';
import { queryString } from '@/data/shared/queryString';

import { toDeleteResult, toLeaderboard, toRival, toRivalDetail } from './records';
import type {
  Rival,
  RivalDeleteResult,
  RivalDetail,
  RivalInput,
  RivalKind,
  RivalsLeaderboard,
} from './records';

const OPPONENTS = '/stakeholders_dashboard/opponents/';

/** The filter, in the order in which it is sent. */
export interface RivalFilter {
  search?: string;
  sport_id?: string;
  kind?: RivalKind | '';
  status?: 'active' | 'retired' | '';
}

export interface RivalRegisterFilter {
  include_inactive?: boolean;
  sport_id?: string;
  /** Only those whom a new match may name. */
  for_match?: boolean;
}

export async function getRivalsLeaderboard(
  filter: RivalFilter = {},
  signal?: AbortSignal,
): Promise<RivalsLeaderboard> {
  return toLeaderboard(await apiClient(`${OPPONENTS}leaderboard/${queryString({ ...filter })}`, { signal }));
}

export async function getRivals(filter: RivalRegisterFilter = {}): Promise<Rival[]> {
  const answer = await apiClient(OPPONENTS + queryString({ ...filter }));
  return extractList(answer, ['results', 'data', 'items']).map(toRival);
}

export async function getRivalDetail(id: string): Promise<RivalDetail> {
  return toRivalDetail(await apiClient(path`/stakeholders_dashboard/opponents/${id}/`));
}

export async function createRival(input: RivalInput): Promise<Rival> {
  const answer = await apiClient(OPPONENTS, {
    method: 'POST',
    addsRecord: true,
    body: rivalBody(input, true),
  });
  return toRival(unwrap(answer), 0);
}

export async function updateRival(id: string, input: Partial<RivalInput>): Promise<Rival> {
  const answer = await apiClient(path`/stakeholders_dashboard/opponents/${id}/`, {
    method: 'PATCH',
    body: rivalBody(input, false),
  });
  return toRival(unwrap(answer), 0);
}

/** Who has been played, or will be, is retired instead. */
export async function deleteRival(id: string): Promise<RivalDeleteResult> {
  return toDeleteResult(
    await apiClient(path`/stakeholders_dashboard/opponents/${id}/`, { method: 'DELETE' }),
  );
}

export async function reactivateRival(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/opponents/${id}/`, {
    method: 'PATCH',
    body: JSON.stringify({ is_active: true }),
  });
}

/** A picture needs a form, whatever is sent with it. */
function rivalBody({ name, notes, sportId, logo }: Partial<RivalInput>, isNew: boolean): string | FormData {
  const fields = { name: name?.trim(), notes: notes?.trim(), sport: sportId || undefined };
  if (!logo) return JSON.stringify({ ...fields, ...(logo === null && { logo }) });
  const form = new FormData();
  appendThere(form, fields);
  if (isNew) form.append('is_active', 'true');
  appendFile(form, 'logo', logo);
  return form;
}
