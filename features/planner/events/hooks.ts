import { apiClient } from '@/core/server/api';
import { useSessionQuery } from '@/data/shared/hooks';

import { CLUB_EVENTS_KEY } from '../hooks';
import { toClubEvents } from './records';

const getClubEvents = async () => toClubEvents(await apiClient('/event/all-events/'));

export function useClubEvents() {
  return useSessionQuery({ queryKey: CLUB_EVENTS_KEY, queryFn: getClubEvents });
}
