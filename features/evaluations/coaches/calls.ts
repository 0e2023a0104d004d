import { apiClient } from '@/core/server/api';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { LAST_PAGE, PAGE_SIZE } from '@/features/evaluations/pages';

import { toCoachRow } from './records';
import type { CoachScoreRow } from './records';

/** The filter, in the order in which it is sent. */
export interface CoachFilters {
  search?: string;
  sport_id?: string;
  score_min?: number;
  score_max?: number;
  year?: number;
  month?: number;
}

export async function getCoaches(
  page = 1,
  filters: CoachFilters = {},
  signal?: AbortSignal,
): Promise<PageResult<CoachScoreRow>> {
  const query = queryString({ ...filters, page, page_size: PAGE_SIZE });
  const answer = await apiClient(`/stakeholders_dashboard/coach-evaluations/coaches/${query}`, { signal });
  return readPage(answer, page, { keys: [], toRow: toCoachRow, lastPage: LAST_PAGE });
}
