/*
 * Collects the club's active coaches by walking a paged list of people and turning the rows into
 * coaches.
 */
import { apiClient } from '@/core/api';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { toCoach } from './records';
import type { CoachWithTeams } from './records';

/** The club's active coaches, each with the own teams. */
export async function getCoaches(): Promise<CoachWithTeams[]> {
  // Rows marked noId are dropped only after the mapping, because toCoach is what sets that mark.
  return (await fetchAllPersonas('Coach')).map(toCoach).filter(({ noId }) => !noId);
}

/** Reads everybody of one user type who is active. */
async function fetchAllPersonas(userType: string): Promise<unknown[]> {
  const rows: unknown[] = [];
  let page: number | null = 1;
  // Pages are read one after another, since the next page number is known only from the answer
  // before it; null ends the loop.
  while (page !== null) {
    const query = queryString({ user_type: userType, is_active: true, size: 100, page });
    const answer = await apiClient(`/stakeholders_dashboard/personas-list/${query}`);
    const found: PageResult<unknown> = readPage(answer, page, {
      keys: ['personas', 'results', 'data', 'items'],
      toRow: (row) => row,
      lastPage: 50,
    });
    rows.push(...found.items);
    page = found.nextPage;
  }
  return rows;
}
