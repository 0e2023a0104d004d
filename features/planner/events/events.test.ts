import { filtered } from './filter';
import { toClubEvents } from './records';

const rows = [
  {
    id: 1,
    name: 'Open day',
    date: '2026-03-04T10:00:00',
    location_type: 'Internal',
    sport: 2,
    from_hour: '10:00:00',
  },
  {
    id: 2,
    from_datetime: '2026-03-05 09:00',
    location: 'Lakeside Park',
    location_type: 'external',
    files_count: '3',
  },
  { id: 3, name: 'Gala', is_crm_event: true },
  { name: 'Nobody’s' },
  { id: 4, name: 'Some day', sport: { id: 2 }, event_files: [{}, {}] },
];

test.each([
  ['a bare list', rows],
  ['a named one', { events: rows }],
  ['a page', { count: 5, results: rows }],
])('events are read from %s, the latest first', (_form, answer) => {
  expect(toClubEvents(answer)).toMatchObject([
    { id: '2', name: '—', date: '2026-03-05', venue: null, filesCount: 3 },
    { id: '1', date: '2026-03-04', venue: 'Internal', sportId: '2', fromHour: '10:00', toHour: '' },
    { id: '4', date: '', sportId: '', filesCount: 2 },
  ]);
});

test.each([
  ['  OPEN ', {}, ['1']],
  ['lake', {}, ['2']],
  ['', { sportId: '2' }, ['1']],
  ['', { venue: 'External' as const }, []],
])('"%s" with %j finds %j', (search, filter, found) => {
  expect(filtered(toClubEvents(rows), search, filter).map(({ id }) => id)).toEqual(found);
});
