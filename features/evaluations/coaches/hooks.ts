import { usePagedQuery } from '@/data/shared/hooks';
import { COACHES_KEY } from '../keys';

import { getCoaches } from './calls';
import type { CoachFilters } from './calls';

export function useCoaches(filters: CoachFilters, enabled = true) {
  return usePagedQuery({
    queryKey: [...COACHES_KEY, 'list', filters],
    search: filters.search,
    read: (page, signal) => getCoaches(page, filters, signal),
    enabled,
  });
}
