import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';

import { fromSchedulePayload } from './records';

export interface ScheduleFilters {
  fromDate?: string;
  toDate?: string;
  /** How many days. */
  days?: number;
  playerId?: string;
}

export async function getSchedule({ fromDate, toDate, days, playerId }: ScheduleFilters = {}) {
  const query = queryString({ from_date: fromDate, to_date: toDate, days, player_id: playerId });
  return fromSchedulePayload(unwrap(await apiClient(`/user-generals/schedule/${query}`)));
}

export const SCHEDULE_QUERY_KEY = ['user-schedule'];

export function useSchedule(filters: ScheduleFilters) {
  return useSessionQuery({
    queryKey: [...SCHEDULE_QUERY_KEY, filters],
    queryFn: () => getSchedule(filters),
  });
}
