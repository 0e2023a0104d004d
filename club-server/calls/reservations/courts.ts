import { namedAll, namedOne } from '../../answers';
import type { Club } from '../../club';
import { number, sentOf, text } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { removeCourt } from '../../removal';
import { finds } from '../../search';
import { seedPeople } from '../../seed/people';
import { seedBranches, seedCourts, type Court } from '../../seed/places';
import { classifications, seedSports, seedTeams } from '../../seed/sports';
import { byId, insert } from '../../table';
import { nameIn } from '../../words';

export function writeCourt(club: Club, court: Court) {
  return {
    ...court,
    sport: namedAll(club.data(seedSports), court.sport),
    branch: namedOne(club.data(seedBranches), court.branch),
    hall_or_stadium: null,
    team_classification: namedAll(byId(classifications), court.team_classification),
  };
}

const courtFields = [
  'name',
  'name_ar',
  'sport',
  'branch',
  'team_classification',
  'available_from',
  'available_to',
  'opening_hours',
  'max_reservations_per_slot',
  'capacity',
  'member_price',
  'non_member_price',
  'indoor_outdoor',
  'location',
  'slot_duration_hours',
] as const;

export function courtCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/courts/';
  const courtOf = (id: unknown) => found(club.data(seedCourts).get(Number(id)), 'court');

  const asked = (c: ClubContext) => {
    const branch = number(c.req.query('branch_id'));
    const coach = club.data(seedPeople).get(number(c.req.query('coach_id')) ?? 0);
    const team = club.data(seedTeams).get(number(c.req.query('team_id')) ?? 0);
    const sport = number(c.req.query('sport_id')) ?? team?.sport;
    const search = c.req.query('search');
    const [from, to] = [text(c.req.query('available_from')), text(c.req.query('available_to'))];
    return [...club.data(seedCourts).values()].filter(
      (court) =>
        (!branch || court.branch === branch) &&
        (!sport || court.sport.includes(sport)) &&
        (!coach || court.sport.some((id) => coach.sports.includes(id))) &&
        finds(search, court.name, court.name_ar) &&
        (!from || court.available_from <= from) &&
        (!to || court.available_to >= to),
    );
  };

  /** Those fields that were sent; a new court needs the first five. */
  const read = (body: Record<string, unknown>, fresh: boolean): Partial<Court> => {
    const lacks = (field: string) => (fresh || field in body) && !String(body[field] ?? '') && blank;
    check({
      name: lacks('name'),
      branch: lacks('branch'),
      sport: lacks('sport'),
      available_from: lacks('available_from'),
      available_to: lacks('available_to'),
    });
    return sentOf(body, ...courtFields) as Partial<Court>;
  };

  app.get(path, (c) => c.json({ courts: asked(c).map((court) => writeCourt(club, court)) }));
  app.get('/stakeholders_dashboard/courts-lookup/', (c) =>
    c.json({ courts: asked(c).map((court) => ({ id: court.id, name: nameIn(c, court) })) }),
  );

  app.post(path, needs('Court Reservations - Add Court'), (c) => {
    const blank = {
      name_ar: '',
      team_classification: [1, 2, 3, 4],
      opening_hours: [],
      max_reservations_per_slot: 1,
    };
    const prices = {
      capacity: null,
      member_price: '',
      non_member_price: '',
      indoor_outdoor: '',
      location: '',
    };
    const fields = { ...blank, ...prices, slot_duration_hours: '', ...read(c.get('body'), true) } as Omit<
      Court,
      'id'
    >;
    return c.json(writeCourt(club, insert(club.data(seedCourts), fields)), 201);
  });

  app.patch(`${path}:id/`, needs('Court Reservations - Edit Court'), (c) => {
    const court = courtOf(c.req.param('id'));
    return c.json(writeCourt(club, Object.assign(court, read(c.get('body'), false))));
  });

  app.delete(`${path}:id/`, needs('Court Reservations - Delete Court'), (c) => {
    removeCourt(club, courtOf(c.req.param('id')).id);
    return c.json({ message: 'The court is deleted.' });
  });
}
