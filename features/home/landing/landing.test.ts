/*
 * Pins down how the landing readers treat odd or missing values.
 */
import { pickPercent, toLandingDay } from './records';

// An empty text counts as 0, whereas an unreadable or absent one is null.
test.each([
  [85, 85],
  ['85%', 85],
  [' 85 % ', 85],
  ['', 0],
  ['n/a', null],
  [undefined, null],
])('a percentage written as %j is %j', (rate, percent) => {
  expect(pickPercent({ rate }, 'rate')).toBe(percent);
});

// A 1 in is_today doesn't mark the day as today.
test('a day that lacks everything is an ordinary one', () => {
  expect(toLandingDay(null)).toEqual({ date: '', day: 0, status: 'none', isToday: false });
  expect(toLandingDay({ date: '2026-03-05', day: '5', is_today: 1 })).toMatchObject({
    day: 5,
    isToday: false,
  });
});
