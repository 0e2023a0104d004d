import { apiClient } from '@/core/server/api';
import { readAllPages, readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { toCoach } from './records';
import type { CoachWithTeams } from './records';

/** All active coaches of the club. */
export async function getCoaches(): Promise<CoachWithTeams[]> {
  const coaches = await readAllPages(async (page) => {
    const query = queryString({ user_type: 'Coach', is_active: true, size: 100, page });
    return readPage(await apiClient(`/stakeholders_dashboard/personas-list/${query}`), page, {
      keys: ['personas', 'results', 'data', 'items'],
      toRow: toCoach,
      lastPage: 50,
    });
  });
  // One without an id can't be booked.
  return coaches.filter(({ noId }) => !noId);
}
