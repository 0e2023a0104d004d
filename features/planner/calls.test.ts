import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { createEvent, getAllCoachesLookup, getPlannerCalendar, getPlannerOverview } from './calls';
import { addEventPathForRole } from './records/newEvent';
import type { EventInput } from './records/newEvent';

const { club, sentBy } = testInClub(startClub);

test.each([
  [() => getPlannerOverview(2026), 'overview/?year=2026'],
  [
    () => getPlannerCalendar({ year: 2026, month: 3, coach: '12' }),
    'calendar/?year=2026&month=3&view_filter=month&coach=12',
  ],
])('%# asks', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET /planner/dashboard-${address}`, {}]]);
});

test('only coaches with a name can be chosen', async () => {
  const coaches = [
    { id: 1, name: '', full_name: 'Not asked', first_name: 'Omar' },
    { id: 2 },
    { pk: 3, name: 'Li' },
  ];
  club().twist('GET /core/coaches/', { status: 200, body: { coaches }, times: 1 });
  expect(await getAllCoachesLookup()).toEqual([
    { id: '1', name: 'Omar' },
    { id: '3', name: 'Li' },
  ]);
});

test.each([
  ['Head Coach', 'coach'],
  ['Coach Supervisor', 'coach'],
  ['Supervisor', 'supervisor'],
  ['', 'club-manager'],
])('the events of a "%s"', (role, address) => {
  expect(addEventPathForRole(role)).toBe(`/${address}/add-event/`);
});

const input: EventInput = {
  name: 'Open day',
  teamId: '4',
  date: '2026-03-04',
  fromTime: '14:30',
  toTime: '',
  locationType: 'Internal',
  courtIds: ['2', '1'],
  location: 'left over',
  clubId: 1,
  icon: null,
};
const common = {
  name: 'Open day',
  team: '4',
  date: '2026-03-04',
  from_hour: '14:30:00',
  from_datetime: '2026-03-04T14:30:00',
};

test.each([
  [{}, { ...common, club: '1', location_type: 'Internal', courts: ['2', '1'] }],
  [
    { toTime: '00:30', clubId: null, locationType: 'External' as const, location: 'Park' },
    {
      ...common,
      to_hour: '00:30:00',
      to_datetime: '2026-03-05T00:30:00',
      location_type: 'External',
      location: 'Park',
    },
  ],
])('an event is sent with what it has, and is in the calendar: %j', async (changes, body) => {
  const sent = await sentBy(() => createEvent({ ...input, ...changes }, 'Admin'));
  expect(sent).toEqual([['POST /club-manager/add-event/', body]]);
  const { events } = await getPlannerCalendar({ year: 2026, month: 3 });
  expect(events).toContainEqual(expect.objectContaining({ title: 'Open day', team: 'Football U16' }));
});
