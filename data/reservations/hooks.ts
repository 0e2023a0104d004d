/*
 * Hooks that list court reservations and create, change or delete them. Each write refreshes by
 * the list's opening key, without filters, because a change may concern more than one filtered
 * list.
 */
import { useMutation } from '@tanstack/react-query';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';

import { createReservation, deleteReservation, getReservations, updateReservation } from './calls';
import type { ReservationFilters } from './calls';
import type { ReservationUpdate } from './records';

export const RESERVATIONS_QUERY_KEY = ['court-reservations'];

export function useReservations(filters: ReservationFilters = {}) {
  return useSessionQuery({
    queryKey: [...RESERVATIONS_QUERY_KEY, filters],
    queryFn: () => getReservations(filters),
  });
}

export function useCreateReservation() {
  const refresh = useRefresh();
  // `onSettled` runs after failure as well as success, so the list is also refreshed when a
  // request failed but may have reached the server.
  return useMutation({ mutationFn: createReservation, onSettled: () => refresh(RESERVATIONS_QUERY_KEY) });
}

export function useUpdateReservation() {
  const refresh = useRefresh();
  return useMutation({
    // A mutation function takes a single argument for its variables, so the id and the input
    // travel in one object.
    mutationFn: ({ id, input }: { id: string; input: ReservationUpdate }) => updateReservation(id, input),
    onSettled: () => refresh(RESERVATIONS_QUERY_KEY),
  });
}

export function useDeleteReservation() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: deleteReservation, onSettled: () => refresh(RESERVATIONS_QUERY_KEY) });
}
