import { useMutation } from '@tanstack/react-query';

import { afterTyping, useRefresh, useSessionQuery } from '@/data/shared/hooks';

import { createCourt, deleteCourt, getCourts, getCourtsLookup, updateCourt } from './calls';
import type { CourtFilters, CourtLookupFilters } from './calls';
import type { CourtInput } from './records';

export const COURTS_QUERY_KEY = ['courts'];

export function useCourts(filters: CourtFilters = {}, enabled = true) {
  return useSessionQuery({
    queryKey: [...COURTS_QUERY_KEY, filters],
    queryFn: ({ signal }) => afterTyping(filters.search, () => getCourts(filters, signal)),
    enabled,
  });
}

export function useCourtsLookup(filters: CourtLookupFilters = {}, enabled = true) {
  return useSessionQuery({
    queryKey: ['courts-lookup', filters],
    queryFn: () => getCourtsLookup(filters),
    enabled,
  });
}

export function useCreateCourt() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: createCourt, onSettled: () => refresh(COURTS_QUERY_KEY) });
}

export function useUpdateCourt() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ id, input }: { id: string; input: Partial<CourtInput> }) => updateCourt(id, input),
    onSettled: () => refresh(COURTS_QUERY_KEY),
  });
}

export function useDeleteCourt() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: deleteCourt, onSettled: () => refresh(COURTS_QUERY_KEY) });
}
