/*
 * Runs the events offered to members, together with their registrations and payments. An event
 * stores no state beyond being cancelled: whether it is upcoming, ongoing or completed is worked
 * out from the club's clock whenever it is written out. Registrations are rows of their own that
 * point to an event and an account, and places taken are counted from them. Creating and changing
 * events share read, which checks a copy before it is stored.
 */
import { namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { clockTime, isDate, today } from '../../dates';
import { number, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import {
  memberEventTypes,
  seedMemberEvents,
  seedRegistrations,
  type MemberEvent,
  type Registration,
} from '../../seed/memberEvents';
import { fullName } from '../../seed/people';
import { insert } from '../../table';
import { shownAll, shownOne } from '../../words';

/** What the front office offers to members, who comes, and who has paid. */
export function crmEventCalls(app: ClubApp, club: Club) {
  const base = '/crm/events/';
  app.use(`${base}*`, needs('CRM', 'CRM-Events'));

  const registrationsOf = (event: MemberEvent) =>
    [...club.data(seedRegistrations).values()].filter((one) => one.event === event.id);

  const statusOf = (event: MemberEvent) => {
    // Moments are compared as text, which follows time because they run from the year down to the
    // minute.
    const now = `${today(club)}T${clockTime(club.now())}`;
    // Cancelling outweighs the dates, so this comes before any comparison.
    if (event.cancelled) return 'cancelled';
    const [start, end] = [`${event.start_date}T${event.start_time}`, `${event.end_date}T${event.end_time}`];
    if (now < start) return 'upcoming';
    // One without an end is on until its day is over.
    return now < (start < end ? end : `${event.end_date}T24:00`) ? 'ongoing' : 'completed';
  };

  // The event is spread first so that the derived and converted values below replace its own. The
  // result depends on who asks, because is_registered looks for the caller's account.
  const write = (c: ClubContext, event: MemberEvent) => ({
    ...event,
    event_type: shownOne(c, memberEventTypes, event.event_type)?.name,
    // Some of its figures are texts.
    capacity: `${event.capacity}`,
    fee: event.fee.toFixed(2),
    registrations_count: registrationsOf(event).length,
    status: statusOf(event),
    is_registered: registrationsOf(event).some(({ account }) => account === c.get('me').id),
  });

  app.get(base, (c) => {
    const everything = [...club.data(seedMemberEvents).values()];
    const [period, type] = [c.req.query('period'), number(c.req.query('event_type_id'))];
    const [from, to] = [text(c.req.query('from_date')), text(c.req.query('to_date'))];
    // The number is how much of today's date a start must share: on 2025-03-14, 7 characters give
    // 2025-03 and 4 give 2025. Other periods give 0, an empty prefix that lets each event through.
    const span = { this_month: 7, this_year: 4 }[period ?? ''] ?? 0;
    const events = everything.filter(
      ({ start_date, event_type }) =>
        start_date.startsWith(today(club).slice(0, span)) &&
        (!type || event_type === type) &&
        (!from || start_date >= from) &&
        (!to || start_date <= to),
    );
    // These figures ignore the filters; registrations counts rows for the whole club.
    const statistics = {
      total: everything.length,
      upcoming: everything.filter((event) => statusOf(event) === 'upcoming').length,
      registrations: club.data(seedRegistrations).size,
    };
    events.sort((a, b) => b.start_date.localeCompare(a.start_date));
    return page(c, 'events', events, (event) => write(c, event), { statistics });
  });
  app.get(`${base}types/`, (c) => c.json({ event_types: shownAll(c, memberEventTypes) }));

  const writeRegistration = (one: Registration) => ({
    id: one.id,
    event: namedOne(club.data(seedMemberEvents), one.event),
    member: { name: one.name },
    payment_status: one.payment_status,
    amount: one.amount,
    registered_at: one.registered_at,
  });
  app.get(`${base}registrations/`, (c) => {
    const [status, event] = [c.req.query('payment_status'), number(c.req.query('event_id'))];
    const registrations = [...club.data(seedRegistrations).values()].filter(
      (one) => (!status || one.payment_status === status) && (!event || one.event === event),
    );
    // The latest day comes first. Rows of one day are told apart by id, the higher first, since
    // registered_at is stored as a day without a time.
    registrations.sort((a, b) => b.registered_at.localeCompare(a.registered_at) || b.id - a.id);
    return page(c, 'registrations', registrations, writeRegistration);
  });
  app.post(`${base}registrations/:id/collect-payment/`, (c) => {
    const id = Number(c.req.param('id'));
    const registration = found(club.data(seedRegistrations).get(id), 'registration');
    // A second payment is refused rather than passed over, so the caller learns that nothing was
    // collected now.
    if (registration.payment_status === 'paid') refuse(400, 'This has been paid already.');
    registration.payment_status = 'paid';
    return c.json(writeRegistration(registration));
  });

  const eventOf = (c: ClubContext) =>
    found(club.data(seedMemberEvents).get(Number(c.req.param('id'))), 'event');

  const read = (body: Record<string, unknown>, old: Omit<MemberEvent, 'id'>) => {
    // Fields go into a copy, and those missing from the body keep their old value, so one function
    // serves new events and partial changes.
    const event = { ...old };
    for (const name of ['description', 'location'] as const) if (name in body) event[name] = text(body[name]);
    if ('name_en' in body) event.name = text(body.name_en);
    if ('event_type_id' in body) event.event_type = number(body.event_type_id);
    if ('capacity' in body) event.capacity = number(body.capacity) ?? 0;
    if ('ticket_price' in body) event.fee = number(body.ticket_price) ?? 0;
    for (const [name, edge] of [
      ['from_datetime', 'start'],
      ['to_datetime', 'end'],
    ] as const) {
      if (!(name in body)) continue;
      // One text is split into two fields: 2025-03-01T18:30 gives 2025-03-01 from the first ten
      // characters and 18:30 from positions 11 to 15. Seconds or a zone after that are cut off.
      event[`${edge}_date`] = text(body[name]).slice(0, 10);
      event[`${edge}_time`] = text(body[name]).slice(11, 16);
    }
    // Compared after both edges are read, so moving just the start is still tested against the
    // stored end. An end equal to the start passes.
    const ends = `${event.end_date}T${event.end_time}`;
    check({
      name_en: !event.name && blank,
      from_datetime: !isDate(event.start_date) && 'Enter a valid date.',
      to_datetime:
        ends < `${event.start_date}T${event.start_time}` && 'The end time must be after the start time.',
    });
    return event;
  };

  app.post(base, (c) => {
    const fresh: Omit<MemberEvent, 'id'> = {
      name: '',
      description: '',
      event_type: null,
      start_date: '',
      start_time: '',
      end_date: '',
      end_time: '',
      location: '',
      capacity: 0,
      fee: 0,
      cancelled: false,
    };
    return c.json(write(c, insert(club.data(seedMemberEvents), read(c.get('body'), fresh))), 201);
  });
  // The paths types/ and registrations/ fit this pattern too, which is why they are registered
  // earlier.
  app.get(`${base}:id/`, (c) => c.json(write(c, eventOf(c))));
  app.patch(`${base}:id/`, (c) => {
    const event = eventOf(c);
    return c.json(write(c, Object.assign(event, read(c.get('body'), event))));
  });
  app.post(`${base}:id/register/`, (c) => {
    const [event, me] = [eventOf(c), c.get('me')];
    const others = registrationsOf(event);
    if (event.cancelled) refuse(400, 'This event has been cancelled.');
    // A capacity of 0 means no limit. With 20, the twentieth registration is taken and the next
    // one refused.
    if (event.capacity && others.length >= event.capacity) refuse(400, 'All places are taken.');
    // Somebody already registered gets the event back as it is, without a second row.
    if (!others.some(({ account }) => account === me.id)) {
      // The fee is copied into the row, so a later change of price leaves the amount owed alone. A
      // free event has nothing to collect and counts as paid at once.
      insert(club.data(seedRegistrations), {
        event: event.id,
        name: fullName(me),
        account: me.id,
        payment_status: event.fee ? 'pending' : 'paid',
        amount: event.fee,
        registered_at: today(club),
      });
    }
    return c.json(write(c, event));
  });
}
