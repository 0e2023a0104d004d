import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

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
  return useWrite(createReservation, { heard: false });
}

export function useUpdateReservation() {
  return useWrite(({ id, input }: { id: string; input: ReservationUpdate }) => updateReservation(id, input), {
    heard: false,
  });
}

export function useDeleteReservation() {
  return useDeletion(deleteReservation, [RESERVATIONS_QUERY_KEY]);
}
