/*
 * Pins down the date helpers, which work on "YYYY-MM-DD" texts and plain numbers. Two ways of
 * counting months meet here: shiftMonth and parseIsoDate count from 0, stepMonth, monthOf and
 * daysInMonth from 1.
 */
import {
  daysInMonth,
  filterYears,
  isIsoWithin,
  isoWeekday,
  maskCardExpiry,
  maskDate,
  parseIsoDate,
  shiftMonth,
  todayIso,
} from './dateValues';
import { monthOf, stepMonth } from './months';

// Digits are grouped 4-2-2 and empty groups dropped, so no hyphen trails after "2026-03".
test('a date is typed without its hyphens, also in Arabic digits', () => {
  expect(['2026031', '2026/03/15', '٢٠٢٦٠٣'].map(maskDate)).toEqual(['2026-03-1', '2026-03-15', '2026-03']);
});

test('a card expiry gets its slash with the third digit', () => {
  expect(['12', '123', '12345'].map(maskCardExpiry)).toEqual(['12', '12/3', '12/34']);
});

test.each([
  ['2024-02-29', { year: 2024, month: 1, day: 29 }],
  ['2025-02-29', null],
  ['2026-00-10', null],
  ['2026-1-10', null],
  ['2026-04-31', null],
])('%s reads as %j', (text, day) => {
  expect(parseIsoDate(text)).toEqual(day);
});

test('the weekday does not depend on where the device is', () => {
  // The weekday is read in UTC from a UTC midnight, so the device's zone can't shift it.
  expect(isoWeekday('2026-01-01')).toBe(4);
  expect(isoWeekday('2026-02-30')).toBeNull();
});

test('months turn the year in both directions, in both ways of counting', () => {
  expect(shiftMonth(2026, 0, -1)).toEqual({ year: 2025, month: 11 });
  expect(shiftMonth(2026, 11, 1)).toEqual({ year: 2027, month: 0 });
  // March 2026 is month 24314 counted from year 0; 15 less is 24299, which is 2024 and index 11,
  // so December.
  expect(stepMonth(3, 2026, -15)).toEqual({ month: 12, year: 2024 });
  expect(stepMonth(12, 2026, 1)).toEqual({ month: 1, year: 2027 });
  expect([daysInMonth(2, 2024), daysInMonth(2, 2100), daysInMonth(12, 2026)]).toEqual([29, 28, 31]);
});

test('bounds include their day, and an empty one holds nothing back', () => {
  expect(isIsoWithin('2026-01-01', '2026-01-01', '')).toBe(true);
  expect(isIsoWithin('2026-01-01', '2026-01-02')).toBe(false);
  expect(isIsoWithin('2026-01-03', undefined, '2026-01-02')).toBe(false);
});

describe('on New Year’s Eve', () => {
  // Set by the local clock: half an hour before midnight, a day taken from UTC would be wrong in
  // zones west of Greenwich.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 30) }));
  afterEach(() => jest.useRealTimers());

  test('today is the day on the wall, and filters reach two years ahead', () => {
    expect(todayIso()).toBe('2026-12-31');
    expect(filterYears()).toEqual(['2026', '2027', '2028']);
    expect([monthOf('2027-03-01'), monthOf('soon')]).toEqual([
      { month: 3, year: 2027 },
      { month: 12, year: 2026 },
    ]);
  });
});
