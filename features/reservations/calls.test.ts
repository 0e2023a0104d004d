import { startClub } from '@/club-server/testing';
import { createCourt, getCourts } from '@/data/courts/calls';
import { testInClub } from '@/data/shared/testing';

import {
  createReservation,
  deleteReservation,
  getReservations,
  getReservationsCalendar,
  updateReservation,
} from './calls';
import { isBlocking, toReservation } from './records';

const { sentBy } = testInClub(startClub);

const RESERVATIONS = '/stakeholders_dashboard/court-reservations';

test.each([
  [() => getReservations(), '/'],
  [
    () => getReservations({ userId: '5', startDate: '2026-03-01', endDate: '', courtId: '2' }),
    '/?court_id=2&start_date=2026-03-01&user_id=5',
  ],
])('reservations are asked for %#', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET ${RESERVATIONS}${address}`, {}]]);
});

test('the calendar has the reservations of each court', async () => {
  const [booked] = await getReservations();
  const courtId = booked?.courtId ?? '';
  const calendar = await getReservationsCalendar({ courtId });
  expect(calendar.map(({ court }) => court.id)).toEqual([courtId]);
  expect(calendar[0]?.reservations).toEqual(await getReservations({ courtId }));
});

test('a court that closes after midnight is taken and free until then', async () => {
  const hours = { availableFrom: '20:00:00', availableTo: '02:00:00', maxReservationsPerSlot: 1 };
  const court = await createCourt({ name: 'Night court', branchId: '1', sportIds: ['1'], ...hours });
  const book = (fromHour: string) =>
    createReservation({ courtId: court.id, date: '2026-03-13', fromHour, durationHours: 1 });
  expect((await book('23:30')).endTime).toBe('00:30');
  expect((await book('01:00')).endTime).toBe('02:00');
  for (const time of ['00:00', '01:30', '19:00']) {
    await expect(book(time)).rejects.toMatchObject({ status: 400 });
  }
});

test('a court that never closes stays taken over midnight', async () => {
  const hours = { availableFrom: '00:00:00', availableTo: '00:00:00', maxReservationsPerSlot: 1 };
  const court = await createCourt({ name: 'Open court', branchId: '1', sportIds: ['1'], ...hours });
  const book = (date: string, fromHour: string) =>
    createReservation({ courtId: court.id, date, fromHour, durationHours: 2 });
  await book('2026-03-13', '23:00');
  await expect(book('2026-03-14', '00:00')).rejects.toMatchObject({ status: 400 });
  await book('2026-03-14', '01:00');
});

test('a reservation comes, changes and goes', async () => {
  const court = (await getCourts())[0];
  const input = {
    courtId: court?.id ?? '',
    date: '2027-01-11',
    fromHour: '12:00',
    durationHours: 1.5,
    coachId: '2',
    teamId: '',
    reservationType: 'Training',
    reservationReason: '',
    addToTeamCalendar: false,
  };
  let id = '';
  expect(await sentBy(async () => ({ id } = await createReservation(input)))).toEqual([
    [
      `POST ${RESERVATIONS}/`,
      {
        court: Number(court?.id),
        date: '2027-01-11',
        from_hour: '12:00:00',
        duration_hours: 1.5,
        coach: 2,
        reservation_type: 'Training',
      },
    ],
  ]);
  const { courtId, reservationType, ...edit } = { ...input, fromHour: '13:00:00', coachId: '' };
  expect(await sentBy(() => updateReservation(id, edit))).toEqual([
    [
      `PATCH ${RESERVATIONS}/${id}/`,
      {
        date: '2027-01-11',
        from_hour: '13:00:00',
        duration_hours: 1.5,
        reservation_reason: '',
        add_to_team_calendar: false,
      },
    ],
  ]);
  const changed = { id, courtId, coachId: '2', startTime: '13:00', endTime: '14:30', type: reservationType };
  expect(await getReservations({ date: input.date })).toMatchObject([changed]);
  await deleteReservation(id);
  expect(await getReservations({ date: input.date })).toEqual([]);
});

test.each([
  [
    { date: '2026-03-04 00:00', coach: { name: '', first_name: 'Omar', last_name: 'Said' } },
    { date: '2026-03-04', coach: 'Omar Said', coachId: '' },
  ],
  [
    { user: { id: 4, name: null, full_name: 'Mona', role: 'Parent' }, coach: 'Omar', team: 7 },
    { userId: '4', user: 'Mona', userRole: 'Parent', coach: 'Omar', teamId: '7', team: '' },
  ],
])('reservation %#', (row, expected) => {
  expect(toReservation(row, 0)).toMatchObject(expected);
});

test.each([
  ['Cancelled', false],
  ['pending', true],
  ['', true],
])('status "%s" takes a place: %s', (status, blocking) => {
  expect(isBlocking(toReservation({ status }, 0))).toBe(blocking);
});
