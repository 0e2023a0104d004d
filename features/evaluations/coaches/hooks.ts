import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { COACHES_KEY } from '../keys';

import { getCoaches, getCoachPublished } from './calls';
import type { CoachFilters } from './calls';

export function useCoaches(filters: CoachFilters, enabled = true) {
  return usePagedQuery({
    queryKey: [...COACHES_KEY, 'list', filters],
    search: filters.search,
    read: (page, signal) => getCoaches(page, filters, signal),
    enabled,
  });
}

/** Empty text while no coach is chosen. */
export function useCoachPublished(coachId: string) {
  return useSessionQuery({
    queryKey: [...COACHES_KEY, 'published', coachId],
    queryFn: () => getCoachPublished(coachId),
    enabled: coachId !== '',
  });
}
