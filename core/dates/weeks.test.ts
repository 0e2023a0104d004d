import { eventCoversDate, eventDays } from './spans';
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

test.each([
  ['February 2026, which fills its weeks', 2, 2026, 4, 0, 0],
  ['March 2026, which begins on a Sunday', 3, 2026, 5, 0, 4],
  ['August 2026, which begins on a Saturday', 8, 2026, 6, 6, 5],
])('%s', (_, month, year, weeks, before, after) => {
  const grid = monthWeeks(month, year);
  expect(grid).toHaveLength(weeks);
  expect(grid[0]?.filter((cell) => !cell)).toHaveLength(before);
  expect(grid.at(-1)?.filter((cell) => !cell)).toHaveLength(after);
  expect(grid.flat().find(Boolean)?.day).toBe(1);
});

test('a week reaches into the month before', () => {
  const week = weekAround('2026-05-01', 5);
  expect(week.map(({ day, inMonth }) => (inMonth ? day : -day))).toEqual([-26, -27, -28, -29, -30, 1, 2]);
});
