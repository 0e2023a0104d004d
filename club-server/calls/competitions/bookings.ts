import type { Club } from '../../club';
import { dateOf, dayOf } from '../../dates';
import { refuse, type ClubContext } from '../../http';
import type { Competition } from '../../seed/competitions';
import { seedCourts } from '../../seed/places';
import { blankReservation, seedReservations } from '../../seed/reservations';
import { insert } from '../../table';
import { courtsIn } from '../../words';

const hourOf = (time: string) => Number(time.slice(0, 2)) + Number(time.slice(3, 5)) / 60;

type Planned = Omit<Competition, 'id'>;

/** Keeps the courts free on each of its days, and lets go of those that it had. None is taken when one clashes. */
export function book(c: ClubContext, club: Club, competition: Planned): number[] {
  const { courts, start, end, from, to, bookings } = competition;
  const reservations = club.data(seedReservations);
  const days = Array.from({ length: dayOf(end) - dayOf(start) + 1 }, (_, index) =>
    dateOf(dayOf(start) + index),
  );
  const [opens, closes] = [hourOf(from || '08:00'), hourOf(to || '22:00')];

  for (const court of courts) {
    for (const date of days) {
      const others = [...reservations.values()].filter(
        (one) =>
          one.court === court &&
          one.date === date &&
          one.status !== 'cancelled' &&
          !bookings.includes(one.id) &&
          hourOf(one.from_hour) < closes &&
          hourOf(one.from_hour) + one.duration_hours > opens,
      );
      const places = club.data(seedCourts).get(court)?.max_reservations_per_slot || Infinity;
      if (others.length >= places)
        refuse(400, `${courtsIn(c, club).get(court)?.name ?? ''} is taken on ${date}.`);
    }
  }
  release(club, competition);
  return courts.flatMap((court) =>
    days.map((date) => {
      const booking = {
        ...blankReservation,
        court,
        date,
        from_hour: from || '08:00:00',
        duration_hours: closes - opens,
        reservation_type: 'Event',
        reservation_reason: competition.name,
      };
      return insert(reservations, booking).id;
    }),
  );
}

/** How many of its reservations are left. */
export const bookedFor = (club: Club, { bookings }: Planned): number =>
  bookings.filter((id) => club.data(seedReservations).has(id)).length;

/** Gives its courts back, and says how many reservations those were. */
export function release(club: Club, competition: Planned): number {
  const released = bookedFor(club, competition);
  for (const id of competition.bookings) club.data(seedReservations).delete(id);
  competition.bookings = [];
  return released;
}
