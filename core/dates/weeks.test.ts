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

test('weeks begin on Sunday', () => {
  expect(monthWeeks(2026, 1).map((week) => week.filter(Boolean).length)).toEqual([7, 7, 7, 7]);
  expect(monthWeeks(2026, 4).map((week) => week.filter(Boolean).length)).toEqual([2, 7, 7, 7, 7, 1]);
  const week = weekAround('2026-05-01', 4);
  expect(week.map(({ day, inMonth }) => (inMonth ? day : -day))).toEqual([-26, -27, -28, -29, -30, 1, 2]);
});
