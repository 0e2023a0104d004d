import { namedOne } from '../../answers';
import type { Club } from '../../club';
import { dayOf, isDate, weekday } from '../../dates';
import { flag, number, text } from '../../fields';
import { found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { removeReservation } from '../../removal';
import { fullName, seedPeople } from '../../seed/people';
import { seedCourts, type Court } from '../../seed/places';
import { blankReservation, seedReservations, type Reservation } from '../../seed/reservations';
import { seedRoles } from '../../seed/roles';
import { seedTeams } from '../../seed/sports';
import { insert } from '../../table';
import { nameIn } from '../../words';
import { holderOf } from '../people/people';
import { writeCourt } from './courts';

export const day = 24 * 60;
export const minutes = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
export const clock = (total: number) =>
  [Math.floor(total / 60) % 24, total % 60, 0].map((part) => String(part).padStart(2, '0')).join(':');

type Span = [from: number, to: number];

/** When a court is open, in minutes. One that closes after midnight has its end beyond the day. */
export function openHours(court: Court, date: string): Span {
  const monday = (weekday(dayOf(date)) + 6) % 7;
  const hours = court.opening_hours.find(({ day_of_week }) => day_of_week === monday) ?? court;
  const [from, to] = [minutes(hours.available_from), minutes(hours.available_to)];
  // From midnight to midnight is all day; from any other hour to itself is never.
  return to > from || (to === from && from > 0) ? [from, to] : [from, to + day];
}

/** When a reservation takes place; the hours after midnight belong to the evening before, when the court is open then. */
function spanOf({ from_hour, duration_hours }: Reservation, [open, close]: Span): Span {
  const start = minutes(from_hour);
  const from = start < open && start + day < close ? start + day : start;
  return [from, from + duration_hours * 60];
}

/** The same in minutes of the calendar: a night reaches into the next day's list. */
export function momentsOf(reservation: Reservation, hours: Span): Span {
  const [from, to] = spanOf(reservation, hours);
  const midnight = dayOf(reservation.date) * day;
  return [midnight + from, midnight + to];
}

/** Whether the court has a place left for it. No limit of them is written as 0. */
export function hasPlace(club: Club, court: Court, planned: Reservation): boolean {
  const [begins, ends] = momentsOf(planned, openHours(court, planned.date));
  const others = [...club.data(seedReservations).values()].filter((one) => {
    if (one.id === planned.id || one.court !== court.id || one.status === 'cancelled') return false;
    const [from, to] = momentsOf(one, openHours(court, one.date));
    return from < ends && begins < to;
  });
  return others.length < (court.max_reservations_per_slot || Infinity);
}

/** What the reservation would be, if the court is free for it. */
export function readReservation(
  c: ClubContext,
  club: Club,
  body: Record<string, unknown>,
  old: Omit<Reservation, 'id'> & { id?: number },
): Reservation {
  const planned = { ...old, id: old.id ?? 0 };
  for (const field of ['court', 'coach', 'team', 'duration_hours'] as const) {
    if (field in body) Object.assign(planned, { [field]: number(body[field]) });
  }
  if ('user' in body) planned.user = holderOf(club, body.user)?.id ?? null;
  for (const field of ['date', 'from_hour', 'reservation_type', 'reservation_reason'] as const) {
    if (field in body) planned[field] = text(body[field]);
  }
  if ('add_to_team_calendar' in body) planned.add_to_team_calendar = flag(body.add_to_team_calendar);

  const court = found(club.data(seedCourts).get(planned.court), 'court');
  if (!isDate(planned.date) || !/^\d\d:\d\d/.test(planned.from_hour) || !(planned.duration_hours > 0)) {
    refuse(400, 'Choose a day, a start and a duration.');
  }
  const hours = openHours(court, planned.date);
  const [start, end] = spanOf(planned, hours);
  // A court that never closes may be taken over midnight.
  const isOpenAllNight = hours[1] - hours[0] === day;
  if (start < hours[0] || (end > hours[1] && !isOpenAllNight)) {
    const [from, to] = hours.map((time) => clock(time).slice(0, 5));
    refuse(400, `${nameIn(c, court)} is open from ${from} to ${to} on this day.`);
  }
  if (!hasPlace(club, court, planned)) refuse(400, `${nameIn(c, court)} is taken at this time.`);
  return planned;
}

export function reservationCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/court-reservations/';

  const write = (reservation: Reservation) => {
    const person = (id: number | null) => {
      const one = club.data(seedPeople).get(id ?? 0);
      return one
        ? { id: one.account, name: fullName(one), role: club.data(seedRoles).get(one.role)?.name }
        : null;
    };
    return {
      ...reservation,
      court: namedOne(club.data(seedCourts), reservation.court),
      to_hour: clock(minutes(reservation.from_hour) + reservation.duration_hours * 60),
      coach: person(reservation.coach),
      team: namedOne(club.data(seedTeams), reservation.team),
      user: person(reservation.user),
    };
  };

  const asked = (c: ClubContext) => {
    const { court_id, branch_id, team_id, coach_id, user_id, date, start_date, end_date } = c.req.query();
    const user = holderOf(club, user_id)?.id;
    const same = (id: string | undefined, value: number | null) => !id || Number(id) === value;
    return [...club.data(seedReservations).values()].filter(
      (one) =>
        same(court_id, one.court) &&
        same(branch_id, club.data(seedCourts).get(one.court)?.branch ?? null) &&
        same(team_id, one.team) &&
        same(coach_id, one.coach) &&
        (!user_id || one.user === user) &&
        (!date || one.date === date) &&
        (!start_date || one.date >= start_date) &&
        (!end_date || one.date <= end_date),
    );
  };

  app.get(path, (c) => c.json({ reservations: asked(c).map(write) }));

  app.get('/stakeholders_dashboard/court-reservations-calendar/', (c) => {
    const reservations = asked(c);
    const courts = [...club.data(seedCourts).values()].map((court) => ({
      ...writeCourt(club, court),
      reservations: reservations.filter((one) => one.court === court.id).map(write),
    }));
    return c.json({ courts: courts.filter((court) => court.reservations.length) });
  });

  app.post(path, needs('Court Reservations - Add Reservation'), (c) =>
    c.json(
      write(insert(club.data(seedReservations), readReservation(c, club, c.get('body'), blankReservation))),
      201,
    ),
  );

  const reservationOf = (c: ClubContext) =>
    found(club.data(seedReservations).get(Number(c.req.param('id'))), 'reservation');

  app.patch(`${path}:id/`, needs('Court Reservations - Edit Reservation'), (c) => {
    const old = reservationOf(c);
    return c.json(write(Object.assign(old, readReservation(c, club, c.get('body'), old))));
  });

  app.delete(`${path}:id/`, needs('Court Reservations - Delete Reservation'), (c) => {
    removeReservation(club, reservationOf(c).id);
    return c.json({ message: 'The reservation is deleted.' });
  });
}
