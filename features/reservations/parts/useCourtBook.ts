import { useCourts } from '@/data/courts/hooks';
import type { Court } from '@/data/courts/records';
import { localised } from '@/i18n/localised';

import { useReservations } from '../hooks';
import { bookingsOf } from '../occupancy/bookings';
import type { Bookings } from '../occupancy/bookings';
import type { Reservation } from '../records';

/** The club's courts and what is booked on them. */
export interface CourtBook {
  /** By their names in the user's language. */
  courts: readonly Court[];
  reservations: readonly Reservation[];
  bookings: Bookings;
}

export function useCourtBook() {
  const courts = useCourts();
  const reservations = useReservations();
  const booked = reservations.data ?? [];
  const book: CourtBook = {
    courts: (courts.data ?? []).map((court) => ({ ...court, name: localised(court.name, court.nameAr) })),
    reservations: booked,
    bookings: bookingsOf(booked),
  };
  return { queries: [courts, reservations], book };
}
