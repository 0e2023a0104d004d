/*
 * Connects the court calls to queries and writes for the screens. The list and the lookup have
 * keys that start with COURTS_QUERY_KEY, and the deletion names that same key.
 */
import { useSearch, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { createCourt, deleteCourt, getCourts, getCourtsLookup, updateCourt } from './calls';
import type { CourtFilters, CourtLookupFilters } from './calls';
import type { CourtInput } from './records';

export const COURTS_QUERY_KEY = ['courts'];

export function useCourts({ search = '', ...filters }: CourtFilters = {}, enabled = true) {
  return useSearch({
    queryKey: [...COURTS_QUERY_KEY, filters],
    search,
    // The search text was split from the filters above and is joined to them again for the
    // request.
    read: (signal) => getCourts({ ...filters, search }, signal),
    enabled,
  });
}

export function useCourtsLookup(filters: CourtLookupFilters = {}, enabled = true) {
  return useSessionQuery({
    queryKey: [...COURTS_QUERY_KEY, 'lookup', filters],
    // The word 'lookup' in the key keeps these options apart from the full courts, whose filters
    // stand in that place.
    queryFn: () => getCourtsLookup(filters),
    enabled,
  });
}

export function useCreateCourt() {
  return useWrite(createCourt, { heard: false });
}

export function useUpdateCourt() {
  return useWrite(({ id, input }: { id: string; input: Partial<CourtInput> }) => updateCourt(id, input), {
    heard: false,
  });
}

export function useDeleteCourt() {
  return useDeletion(deleteCourt, [COURTS_QUERY_KEY]);
}
