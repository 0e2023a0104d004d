import { isCompetitionId, mergeCompetitionSpans } from './competitions';
import { eventCoversDate, eventDays, plannerEvent } from './events';
import { monthWeeks, weekAround } from './weeks';

test.each([
  ['2026-02-27', '2026-03-02', undefined, undefined, '27 28 01 02'],
  ['2028-02-28', '2028-03-01', undefined, undefined, '28 29 01'],
  ['2026-03-05', '2026-03-01', undefined, undefined, '05'],
  ['2026-03-05', '', undefined, undefined, '05'],
  ['', '2026-03-05', undefined, undefined, ''],
  ['2026-02-27', '2030-01-01', '2026-03-01', '2026-03-03', '01 02 03'],
  ['2026-02-27', '2026-02-28', '2026-03-01', '2026-03-31', ''],
  ['soon', 'later', undefined, undefined, 'on'],
])('an event from %s to %s, seen from %s to %s', (date, endDate, from, to, days) => {
  const listed = eventDays({ date, endDate }, from, to);
  expect(listed.map((day) => day.slice(-2)).join(' ')).toBe(days);
});

test('a span without bounds ends after 400 days', () => {
  const days = eventDays({ date: '2026-02-01', endDate: '2028-02-01' });
  expect([days.length, days.at(-1)]).toEqual([400, '2027-03-07']);
  expect(eventCoversDate({ date: '', endDate: '2026-03-05' }, '2026-03-05')).toBe(false);
});

test('weeks begin on Sunday', () => {
  expect(monthWeeks(2026, 1).map((week) => week.filter(Boolean).length)).toEqual([7, 7, 7, 7]);
  expect(monthWeeks(2026, 4).map((week) => week.filter(Boolean).length)).toEqual([2, 7, 7, 7, 7, 1]);
  const week = weekAround('2026-05-01', 4);
  expect(week.map(({ day, inMonth }) => (inMonth ? day : -day))).toEqual([-26, -27, -28, -29, -30, 1, 2]);
});

describe('competitions', () => {
  const cup = {
    id: '7',
    type: 'Championship',
    name: 'Cup',
    startDate: '2026-03-10',
    endDate: '2026-03-12',
    fromHour: '09:30:00',
    toHour: '-',
    location: 'Arena',
    category: '',
    status: 'Upcoming',
    sportName: 'Judo',
  };
  const march = { from: '2026-03-12', to: '2026-03-31', allowCarryIn: true };

  test('complete the events that stand for them', () => {
    const event = plannerEvent({
      id: 'Championship_7',
      title: 'Our cup',
      date: '2026-03-10',
      location: 'Hall',
    });
    const merged = mergeCompetitionSpans([event], [cup], march);
    const found = { endDate: '2026-03-12', startTime: '09:30', endTime: '', location: 'Hall' };
    expect(merged).toEqual([{ ...event, ...found }]);
  });

  test('are carried in when they touch the range', () => {
    const carried = mergeCompetitionSpans([], [cup], march);
    expect(carried).toMatchObject([{ id: 'championship_7', type: 'Championship', sport: 'Judo' }]);
    expect(mergeCompetitionSpans([], [cup], { ...march, from: '2026-03-13' })).toEqual([]);
    expect(mergeCompetitionSpans([], [cup], { ...march, to: '2026-03-09' })).toEqual([]);
    expect(mergeCompetitionSpans([], [cup], { ...march, allowCarryIn: false })).toEqual([]);
  });

  test.each([
    ['Camp_12', true],
    ['league_', false],
    ['match_3', false],
  ])('%s: %s', (id, expected) => {
    expect(isCompetitionId(id)).toBe(expected);
  });
});
