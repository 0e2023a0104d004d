/*
 * Runs the court calls against a club server started for the tests and compares what they send and
 * return. The first test covers the addresses of the reads, the second takes one court from
 * creation to deletion, and the last feeds rows straight to toCourt. In the second the steps build
 * on each other, so their order matters.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { createCourt, deleteCourt, getCourts, getCourtsLookup, updateCourt } from './calls';
import { toCourt } from './records';
import type { CourtInput } from './records';

const { sentBy } = testInClub(startClub);

const COURTS = '/stakeholders_dashboard/courts';

// Filters that are absent or empty must not show up in the address: sportId '' leaves no sport_id
// behind.
test.each([
  [() => getCourts(), '/courts/'],
  [
    () => getCourts({ search: 'A & B', availableTo: '22:00', sportId: '', branchId: '4' }),
    '/courts/?branch_id=4&available_to=22:00&search=A & B',
  ],
  [() => getCourtsLookup({ coachId: '2', teamId: '7' }), '/courts-lookup/?team_id=7&coach_id=2'],
])('courts are asked for %#', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET /stakeholders_dashboard${address}`, {}]]);
});

test('a court comes, changes and goes', async () => {
  const input: CourtInput = {
    name: 'Court 9',
    nameAr: '',
    branchId: '1',
    sportIds: ['1', '2'],
    availableFrom: '08:00:00',
    availableTo: '22:00:00',
    maxReservationsPerSlot: 2,
    capacity: null,
    memberPrice: '12.50',
    dayOverrides: [],
  };
  // Assigned inside the callback below, because sentBy returns the requests and not the created
  // court. The later steps need this id.
  let id = '';
  // The empty nameAr, the null capacity and the empty dayOverrides are missing from the expected
  // body, while the ids have become numbers.
  expect(await sentBy(async () => ({ id } = await createCourt(input)))).toEqual([
    [
      `POST ${COURTS}/`,
      {
        name: 'Court 9',
        branch: 1,
        sport: [1, 2],
        available_from: '08:00:00',
        available_to: '22:00:00',
        max_reservations_per_slot: 2,
        member_price: '12.50',
      },
    ],
  ]);
  // Weekdays count from 0 for Monday, so Friday is 4.
  const friday = { dayOfWeek: 4, from: '14:00', to: '20:00' };
  // Only two fields are given; the price of 12.50 and the opening time must survive the change.
  const full = await updateCourt(id, { capacity: 40, dayOverrides: [friday] });
  expect(full).toMatchObject({
    openingTime: '08:00',
    capacity: 40,
    dayOverrides: [friday],
    memberPrice: '12.50',
  });
  // The same empty values that creation leaves out have to be sent here, since they are what
  // clears the stored ones.
  const emptied = { memberPrice: '', capacity: null, dayOverrides: [] };
  expect(await sentBy(() => updateCourt(id, emptied))).toEqual([
    [`PATCH ${COURTS}/${id}/`, { member_price: '', capacity: null, opening_hours: [] }],
  ]);
  expect(await getCourts()).toContainEqual(expect.objectContaining({ id, memberPrice: '', capacity: null }));
  expect(await getCourtsLookup()).toContainEqual({ id, name: 'Court 9' });
  await deleteCourt(id);
  expect((await getCourts()).map((court) => court.id)).not.toContain(id);
});

// Covers branches and sports written as numbers, texts or records. In the last case one of three
// opening hours remains: the first has no weekday and the third no end.
test.each([
  [
    { branch: 4, sport: [{ name: 'Judo' }, 'Golf'], capacity: '30', max_reservations_per_slot: '3' },
    { branch: '', branchId: '4', sports: ['Judo', 'Golf'], capacity: null, maxPerSlot: 3 },
  ],
  [
    { branch: { id: 4, title: 'Sea' }, team_classification: [{ id: 2, name: 'Youth' }, { name: 'Old' }, 3] },
    { branch: 'Sea', branchId: '4', classificationIds: ['2', '3'], maxPerSlot: 1 },
  ],
  [
    {
      slot_duration_hours: 1.5,
      opening_hours: [
        { available_from: '08:00', available_to: '10:00' },
        { day_of_week: 0, available_from: '08:00:00', available_to: '10:00:00' },
        { day_of_week: 1, available_from: '08:00', available_to: '' },
      ],
    },
    { slotDurationHours: '1.5', dayOverrides: [{ dayOfWeek: 0, from: '08:00', to: '10:00' }] },
  ],
])('court %#', (row, expected) => {
  expect(toCourt(row, 0)).toMatchObject(expected);
});
