import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';

import { fromSchedulePayload } from './records';

/** The days that are read, of which the screen shows as many as the user wants. */
export const DAYS_READ = 30;

export const getSchedule = async () =>
  fromSchedulePayload(unwrap(await apiClient(`/user-generals/schedule/${queryString({ days: DAYS_READ })}`)));

export function useSchedule() {
  return useSessionQuery({ queryKey: ['user-schedule'], queryFn: getSchedule });
}
