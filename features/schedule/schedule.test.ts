import { daysWithin, hourOf } from './days';
import { fromSchedulePayload } from './records';

test('an entry keeps its place whatever it lacks', () => {
  const groups = [{ date: '2026-03-04T00:00:00Z', events: [{}, { tags: [' U16 ', '', 7] }] }, { events: [] }];
  const { days } = fromSchedulePayload({ groups });
  const nothing = {
    kind: 'event',
    startTime: '',
    title: '',
    details: [],
    tags: [],
    playerName: '',
  };
  expect(days).toEqual([
    {
      id: '2026-03-04',
      date: '2026-03-04',
      label: '',
      entries: [
        { ...nothing, id: '0' },
        { ...nothing, id: '1', tags: ['U16'] },
      ],
    },
  ]);
  expect(fromSchedulePayload(null)).toEqual({ startDate: '', days: [] });
});

test.each([
  ['Friendly', 'friendly'],
  ['friendly_match', 'match'],
  ['team_training', 'training'],
  ['bootcamp', 'camp'],
  ['gala', 'event'],
])('%s is shown as %s', (source, kind) => {
  const { days } = fromSchedulePayload({ groups: [{ events: [{ type: source }] }] });
  expect(days[0]?.entries[0]?.kind).toBe(kind);
});

test('a range ends so many days after the start; a day without a date is in each', () => {
  const groups = ['2026-02-06', '2026-02-07', ''].map((date) => ({ date, events: [{}] }));
  const schedule = fromSchedulePayload({ start_date: '2026-01-30', groups });
  const { shown, ...rest } = daysWithin(schedule, 7);
  expect(shown.map(({ date }) => date)).toEqual(['2026-02-06', '']);
  expect(rest).toEqual({ endDate: '2026-02-06', entries: 2, beyond: 1 });
  expect(daysWithin({ ...schedule, startDate: '' }, 7).shown).toHaveLength(3);
});

test.each([
  ['5:30 pm', { hour: '5:30', period: 'PM' }],
  ['17:45', { hour: '17:45' }],
  ['09:00 - 10:00', { hour: '09:00 - 10:00' }],
])('the time "%s"', (startTime, shown) => {
  expect(hourOf(startTime)).toEqual(shown);
});
