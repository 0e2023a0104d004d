import { toCalendar } from './calendar';
import { toOverview } from './overview';

test('a year without figures is all zeros', () => {
  expect(toOverview('?')).toEqual({
    mostActiveSport: null,
    totalEvents: 0,
    quickStats: ['championships', 'training_sessions', 'camps', 'special_events'].map((type) => ({
      type,
      count: 0,
    })),
    eventTypes: ['championships', 'training_sessions', 'camps', 'special_events'].map((type) => ({
      type,
      count: 0,
      share: 0,
    })),
    eventsBySport: [],
    topCoaches: [],
    eventsByMonth: Array(12).fill(0),
  });
});

test('figures are found under their other names', () => {
  const overview = toOverview({
    quickstats: { training: '3' },
    events_by_type: { total: 0, camps: 4 },
    total_events: 14,
    by_sport: { table_tennis: 4, football: '7' },
    months: { Jan: 2, 2: 5, mar: 1, Apr: '9' },
    top_coaches: [{ full_name: 'Omar', events: 2 }],
  });
  expect(overview).toMatchObject({
    totalEvents: 14,
    eventsBySport: [{ name: 'Table Tennis', count: 4 }],
    topCoaches: [{ id: '0', noId: true, name: 'Omar', count: 2, share: 0 }],
    eventsByMonth: [2, 5, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0],
  });
  expect(overview.quickStats[1]?.count).toBe(3);
  expect(overview.eventTypes[2]?.count).toBe(0);
});

test('listed months are told by name, by number or by place', () => {
  const months = [
    { month: 'March', count: 4 },
    { month: 5, value: 2 },
    { total: 6 },
    { month: 13, count: 9 },
  ];
  expect(toOverview({ monthly: months }).eventsByMonth).toEqual([0, 0, 6, 0, 2, 0, 0, 0, 0, 0, 0, 0]);
});

const event = { id: 3, name: 'Cup', date: '2026-03-04' };

test.each([
  ['in the calendar', { calendar: { events: [event] } }],
  ['day by day', { calendar: { events: [{ date: '2026-03-04', events: [event] }, { events: [] }] } }],
  ['as a bare list', [event]],
  ['as a page', { results: { events: [event] } }],
  ['under another name', { events_this_month: { count: 1 }, camps: [event] }],
])('events are found %s', (_case, answer) => {
  expect(toCalendar(answer).events).toMatchObject([{ id: '3', title: 'Cup', date: '2026-03-04' }]);
});

test.each([
  [{ time: '10:00 - 11:30' }, ['10:00', '11:30']],
  [{ time: '9:00 to 10:00' }, ['09:00', '10:00']],
  [{ time: '11:30 AM - 1:00 PM' }, ['11:30', '13:00']],
  [{ time: '-', end_time: '10:00:00' }, ['', '10:00']],
  [{ from_hour: '08:15:30', to_hour: '09:45:00' }, ['08:15', '09:45']],
  [{ start: '2026-03-04T10:00:00+02:00', end: '2026-03-05T12:00:00Z' }, ['10:00', '12:00']],
  [{ start: '2026-03-04 10:00:00 +02:00' }, ['10:00', '']],
  [{ start: '2026-03-04 06:30 PM', end: '2026-03-04 20:00:00-03:00' }, ['18:30', '20:00']],
])('the times of %j', (times, [startTime, endTime]) => {
  const found = toCalendar([{ date: '2026-03-04 00:00', ...times }]).events[0];
  expect(found).toMatchObject({ date: '2026-03-04', startTime, endTime });
});

test('an event without a day has no place in a calendar', () => {
  expect(toCalendar([{ id: 1, name: 'Some day' }]).events).toEqual([]);
});
