/*
 * Reads, deletes and generates development plans through the club's API and turns the answers into
 * plan records. The list of all plans comes in pages and can be searched, while a player's plans
 * come as one list. Generating takes several players in one request and gives back only the
 * server's message, so a caller finds the new plans by reading a list again.
 */
import { apiClient, LONG_WORK } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString, unwrap } from '@/core/server/readers';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { toDevelopmentPlan, toDevelopmentPlanRow } from './records';
import type { DevelopmentPlanRecord, DevelopmentPlanRow } from './records';

export async function getDevelopmentPlans(
  page = 1,
  search = '',
  signal?: AbortSignal,
): Promise<PageResult<DevelopmentPlanRow>> {
  const query = queryString({ search, page });
  // The names in `keys` are candidates for the list itself and those in `totals` for its length,
  // as the answer isn't bound to one name for either.
  return readPage(await apiClient(`/stakeholders_dashboard/dev-plan-detailed/${query}`, { signal }), page, {
    keys: ['custom_dev_plans', 'plans', 'development_plans', 'dev_plans', 'results', 'data', 'items'],
    toRow: toDevelopmentPlanRow,
    totals: ['count', 'total', 'total_count', 'all'],
    lastPage: 80,
  });
}

export async function getPlayerDevelopmentPlans(playerId: string): Promise<DevelopmentPlanRecord[]> {
  const query = queryString({ player_id: playerId });
  const answer = await apiClient(`/stakeholders_dashboard/player-development-plan/${query}`);
  // Here map passes the row's position as the second argument, where a single plan gets 0.
  return extractList(answer, ['results', 'custom_dev_plans', 'data', 'items']).map(toDevelopmentPlan);
}

// The server spells them so.
export async function getDevelopmentPlan(id: string): Promise<DevelopmentPlanRecord> {
  const answer = unwrap(await apiClient(path`/core/custom-develpment-plan/${id}/`));
  // The plan may come bare or as the first entry of a list: { id: 4 } and [{ id: 4 }] are read
  // alike. From an empty list the reader gets undefined.
  return toDevelopmentPlan(answer instanceof Array ? answer[0] : answer, 0);
}

export async function deleteDevelopmentPlan(id: string): Promise<void> {
  await apiClient(path`/core/custom-develpment-plan/${id}/`, { method: 'DELETE' });
}

/**
 * Builds the path only and sends nothing; fetching the PDF is up to the caller.
 */
export const developmentPlanPdfPath = (id: string) => path`/core/custom-develpment-plan/${id}/pdf/`;

export interface DevelopmentPlanInput {
  playerIds: readonly string[];
  teamId: string;
  title: string;
  /** Metrics of the club's KPIs. Without any weakness the server finds them in the players' scores. */
  kpiWeaknessIds?: readonly string[];
  customWeaknesses: readonly string[];
  /** 1 to 12. */
  month: number;
  year: number;
  language?: 'english' | 'arabic';
}

/** Gives what the server says of it. */
export async function generateDevelopmentPlan({
  kpiWeaknessIds = [],
  customWeaknesses,
  language = 'english',
  ...input
}: DevelopmentPlanInput): Promise<string> {
  // An empty list becomes undefined, and JSON.stringify leaves such fields out, so the server gets
  // no field at all instead of an empty list. Ids are texts in the app and numbers in the request:
  // ['3', '7'] goes out as [3, 7]. They have to be numeric, because NaN would be written as null.
  const metrics = kpiWeaknessIds.length > 0 ? kpiWeaknessIds.map(Number) : undefined;
  const areas = customWeaknesses.length > 0 ? customWeaknesses : undefined;
  const body = {
    player_ids: input.playerIds.map(Number),
    team_id: Number(input.teamId),
    title: input.title.trim(),
    // Servers of different ages know these lists by different names.
    kpi_weaknesses: metrics,
    kpi_metric_ids: metrics,
    metric_ids: metrics,
    custom_weaknesses: areas,
    custom_focus_areas: areas,
    month: input.month,
    year: input.year,
    language,
  };
  const answer = await apiClient('/core/generate/custom-develpment-plan/', {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify(body),
    timeout: LONG_WORK,
  });
  return pickString(answer, ['message']);
}
