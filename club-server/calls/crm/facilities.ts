/*
 * Shows the club's courts as facilities that members can book, and keeps the bookings they make.
 * Both are the same courts and reservations that the rest of the club uses, so write and
 * writeBooking translate them into the front office's terms on the way out, and read translates
 * changes back. Opening hours, free places and the checks on a new booking come from the
 * reservations module. Type, payment and check-in are partly derived rather than stored, so a
 * change in one place can show in several answers.
 */
import { namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { clockTime, dateOf, dayOf, isDate, today } from '../../dates';
import { flag, number, numbers, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { removeCourt } from '../../removal';
import { finds } from '../../search';
import { fullName, seedPeople } from '../../seed/people';
import { seedBranches, seedCourts, type Court } from '../../seed/places';
import { blankReservation, seedReservations, type Reservation } from '../../seed/reservations';
import { seedSports } from '../../seed/sports';
import { insert } from '../../table';
import { nameIn } from '../../words';
import {
  clock,
  day,
  hasPlace,
  minutes,
  momentsOf,
  openHours,
  readReservation,
} from '../reservations/reservations';

/**
 * Keys must match the names of the sports exactly; a sport that is not listed here makes its court
 * a 'hall' unless the court has a type of its own.
 */
const types: Record<string, string> = {
  Football: 'pitch',
  Swimming: 'pool',
  Tennis: 'court',
  Padel: 'court',
  Squash: 'court',
  Badminton: 'court',
  Gymnastics: 'gym',
};

/** The club's courts as members book them, and their bookings. */
export function crmFacilityCalls(app: ClubApp, club: Club) {
  const [facilities, bookings] = ['/crm/facilities/', '/crm/bookings/'];
  for (const base of [facilities, bookings]) app.use(`${base}*`, needs('CRM', 'CRM-Bookings'));

  // Offers a day in whole hours from opening time. Open from 480 to 1320 minutes, a court gets 14
  // slots, and a rest shorter than an hour gets none.
  const slotsOf = (court: Court, date: string) => {
    const [from, to] = openHours(court, date);
    // A trial booking that is never stored; hasPlace is asked about it once for each hour that is
    // not over.
    const booking = { ...blankReservation, id: 0, court: court.id, date, duration_hours: 1 };
    return Array.from({ length: Math.floor((to - from) / 60) }, (_, index) => {
      const [start_time = '', end_time = ''] = [index, index + 1].map((hour) =>
        clock(from + hour * 60).slice(0, 5),
      );
      // A slot is over once it has begun: at 10:30, which is 630 minutes, the one from 600 is gone
      // and the one from 660 remains. Other days are not compared with the clock.
      const isOver = date === today(club) && from + index * 60 < minutes(clockTime(club.now()));
      const is_available = !isOver && hasPlace(club, court, { ...booking, from_hour: start_time });
      return { start_time, end_time, is_available, price: Number(court.member_price) };
    });
  };

  const sportOf = ({ sport }: Court) => namedOne(club.data(seedSports), sport[0] ?? null);
  // The court's own type wins, then the one for its first sport, then 'hall'. Further sports of
  // the court have no say.
  const typeOf = (court: Court) => court.type ?? types[sportOf(court)?.name ?? ''] ?? 'hall';
  // Without a valid date it is enough that the court is not closed. With one, at least one hour of
  // that day must still be available.
  const isFree = (court: Court, date: string) =>
    !court.closed && (!isDate(date) || slotsOf(court, date).some(({ is_available }) => is_available));

  const write = (c: ClubContext, court: Court) => ({
    id: court.id,
    name: nameIn(c, court),
    type: typeOf(court),
    sport: sportOf(court)?.name,
    branch: club.data(seedBranches).get(court.branch)?.name,
    location: court.location,
    capacity: court.capacity,
    hourly_rate: court.member_price,
    is_available: !court.closed,
  });

  app.get(facilities, (c) => {
    const everything = [...club.data(seedCourts).values()].reverse();
    const { type, search, date, available_only } = c.req.query();
    const sport = number(c.req.query('sport_id'));
    const asked = everything.filter(
      (court) =>
        (!type || typeOf(court) === type) &&
        (!sport || court.sport.includes(sport)) &&
        finds(search, court.name, court.name_ar) &&
        (!flag(available_only) || isFree(court, text(date))),
    );
    // Totals cover the whole club, not the filtered list. bookedByMembers is defined further down,
    // which works because this runs on a request, after the setup is done.
    const statistics = {
      total: everything.length,
      available: everything.filter((court) => !court.closed).length,
      bookings: bookedByMembers().length,
    };
    return page(c, 'facilities', asked, (court) => write(c, court), { statistics });
  });

  const courtOf = (id: unknown) => found(club.data(seedCourts).get(Number(id)), 'facility');

  // Lays the request over a copy, for new courts and changes alike. A name goes into name when
  // that is what the caller was shown, otherwise into name_ar, so the other language keeps its
  // text.
  const read = (c: ClubContext, old: Omit<Court, 'id'>) => {
    const [body, court] = [c.get('body'), { ...old }];
    // Whoever changes the name has seen one of the two.
    if ('name' in body) court[nameIn(c, old) === old.name ? 'name' : 'name_ar'] = text(body.name);
    for (const name of ['type', 'location'] as const) if (name in body) court[name] = text(body[name]);
    if ('sport' in body) court.sport = numbers(body.sport);
    // 0 is stored as null, so no capacity and a capacity of nothing are the same.
    if ('capacity' in body) court.capacity = number(body.capacity) || null;
    // Prices are kept as text with two decimals, so 75 becomes 75.00; an unreadable figure has to
    // end as a price too, hence the 0.
    if ('member_price' in body) court.member_price = (number(body.member_price) ?? 0).toFixed(2);
    // Callers speak of available and the court stores closed, so the flag is turned round here and
    // back again in write.
    if ('is_available' in body) court.closed = !flag(body.is_available);
    check({ name: !court.name && blank });
    return court;
  };

  app.post(facilities, (c) => {
    const fresh: Omit<Court, 'id'> = {
      name: '',
      name_ar: '',
      sport: [],
      branch: 1,
      team_classification: [1, 2, 3, 4],
      available_from: '08:00:00',
      available_to: '22:00:00',
      opening_hours: [],
      max_reservations_per_slot: 1,
      capacity: null,
      member_price: '0.00',
      non_member_price: '0.00',
      indoor_outdoor: '',
      location: '',
      slot_duration_hours: '1.00',
    };
    return c.json(write(c, insert(club.data(seedCourts), read(c, fresh))), 201);
  });
  app.get(`${facilities}:id/`, (c) => c.json(write(c, courtOf(c.req.param('id')))));
  app.get(`${facilities}:id/slots/`, (c) => {
    const date = text(c.req.query('date'));
    // The date must be valid before slotsOf is asked, since the opening hours depend on it.
    check({ date: !isDate(date) && 'Enter a valid date.' });
    return c.json({ slots: slotsOf(courtOf(c.req.param('id')), date) });
  });
  app.patch(`${facilities}:id/`, (c) => {
    const court = courtOf(c.req.param('id'));
    return c.json(write(c, Object.assign(court, read(c, court))));
  });
  app.delete(`${facilities}:id/`, (c) => {
    removeCourt(club, courtOf(c.req.param('id')).id);
    return c.json({});
  });

  // Reservations without a user are not bookings by members, and they stay out of the list and the
  // statistics.
  const bookedByMembers = () => [...club.data(seedReservations).values()].filter(({ user }) => user !== null);

  const writeBooking = (c: ClubContext, booking: Reservation) => {
    const court = club.data(seedCourts).get(booking.court);
    const member = club.data(seedPeople).get(booking.user ?? 0);
    // The hours after midnight belong to the court's evening before, but members come on the next day.
    const [begins] = court ? momentsOf(booking, openHours(court, booking.date)) : [dayOf(booking.date) * day];
    const date = dateOf(Math.floor(begins / day));
    const isOver = date < today(club) && booking.status === 'confirmed';
    // A stored value wins, even false. Otherwise a confirmed booking from a past day is taken as
    // attended, and since payment follows from checked_in, it is shown as paid too.
    const checked_in = booking.checked_in ?? isOver;
    return {
      id: booking.id,
      facility: court ? { id: court.id, name: nameIn(c, court) } : null,
      member: member ? { id: member.account, name: fullName(member) } : null,
      sport: court ? sportOf(court) : null,
      date,
      start_time: booking.from_hour.slice(0, 5),
      end_time: clock(minutes(booking.from_hour) + booking.duration_hours * 60).slice(0, 5),
      status: booking.status,
      payment_status: checked_in ? 'paid' : 'pending',
      amount: Number(court?.member_price) * booking.duration_hours,
      checked_in,
    };
  };

  type Written = ReturnType<typeof writeBooking>;

  app.get(bookings, (c) => {
    const everything = bookedByMembers();
    const { status, search } = c.req.query();
    const facility = number(c.req.query('facility_id'));
    const [from, to] = [text(c.req.query('from_date')), text(c.req.query('to_date'))];
    // Written out before filtering, so that dates and names are compared as the caller sees them,
    // with the hours after midnight already on the next day.
    const asked = everything
      .map((booking) => writeBooking(c, booking))
      .filter(
        (booking) =>
          (!status || booking.status === status) &&
          (!facility || booking.facility?.id === facility) &&
          (!from || booking.date >= from) &&
          (!to || booking.date <= to) &&
          finds(search, booking.facility?.name ?? '', booking.member?.name ?? ''),
      );
    // What comes next stands first, and what is over after it.
    const place = ({ date, start_time }: Written) => `${date < today(club) ? 1 : 0}${date}${start_time}`;
    // The leading digit parts the list: if today is 10 March 2025, a booking on the 11th sorts as
    // 02025-03-11 and one on the 1st as 12025-03-01. Within each part earlier dates come first.
    asked.sort((a, b) => place(a).localeCompare(place(b)));
    // Cancelled bookings are part of the total but of neither count.
    const count = (state: string) => everything.filter((booking) => booking.status === state).length;
    const by_status = { pending: count('pending'), confirmed: count('confirmed') };
    return page(c, 'bookings', asked, (booking) => booking, {
      statistics: { total: everything.length, by_status },
    });
  });

  app.post(bookings, (c) => {
    const { facility, date, start_time, end_time, notes } = c.get('body');
    if (courtOf(facility).closed) refuse(400, 'This facility is closed.');
    // An end after midnight makes this negative, and adding a day puts it right below: 23:00 to
    // 01:00 is 60 - 1380 = -1320, plus 1440 is 120 minutes, so 2 hours.
    const length = minutes(text(end_time)) - minutes(text(start_time));
    const asked = {
      court: facility,
      date,
      from_hour: `${text(start_time)}:00`,
      duration_hours: ((length + day) % day) / 60,
      user: c.get('me').account,
      reservation_reason: notes,
    };
    // The booking is inserted once readReservation has returned it, starting from pending; a later
    // change confirms or cancels it.
    const booking = readReservation(c, club, asked, { ...blankReservation, status: 'pending' });
    return c.json(writeBooking(c, insert(club.data(seedReservations), booking)), 201);
  });

  const bookingOf = (c: ClubContext) => {
    const booking = found(club.data(seedReservations).get(Number(c.req.param('id'))), 'booking');
    // Cancelling is final. Changing the status and checking in both fetch the booking here, so
    // neither can bring it back.
    if (booking.status === 'cancelled') refuse(400, 'What has been cancelled can’t go on.');
    return booking;
  };
  app.patch(`${bookings}:id/`, (c) => {
    const booking = bookingOf(c);
    const status = text(c.get('body').status);
    // A booking can't be sent back to pending.
    check({ status: !['confirmed', 'cancelled'].includes(status) && 'Choose one of the list.' });
    return c.json(writeBooking(c, Object.assign(booking, { status })));
  });
  // Checking in also settles the payment as shown, because writeBooking reads 'paid' from this
  // flag.
  app.post(`${bookings}:id/check-in/`, (c) =>
    c.json(writeBooking(c, Object.assign(bookingOf(c), { checked_in: true }))),
  );
}
