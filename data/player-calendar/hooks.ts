import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { ATTENDANCE_QUERY_KEY } from '@/data/attendance/keys';
import { useSessionQuery } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';
import { isEmptyData } from '@/data/shared/readers';

import { toPlayerCalendar } from './records';

/**
 * Null for a month of which the club says nothing. Read again with everything else about attendance, when a session or
 * a mark changes.
 */
export function usePlayerCalendar(playerId: string, month: number, year: number) {
  return useSessionQuery({
    queryKey: [...ATTENDANCE_QUERY_KEY, 'player-calendar', playerId, month, year],
    queryFn: async () => {
      const query = queryString({ player_id: playerId, month, year });
      const answer = unwrap(await apiClient(`/stakeholders_dashboard/player-calendar/${query}`));
      return isEmptyData(answer) ? null : toPlayerCalendar(answer);
    },
    enabled: playerId !== '',
  });
}
