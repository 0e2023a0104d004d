/*
 * Checks the calendar's month grid, with months counted from 0 and weeks from Sunday, and its
 * pages of years. Empty cells pad the first and last week: August 2026 has 6 before and 5 after
 * its 31 days, 42 cells in 6 weeks.
 */
import { isYearWithin, monthGrid, yearPage } from './monthGrid';

test.each([
  ['February 2026, which fills its weeks', 2026, 1, 4, 0, 0],
  ['March 2026, which begins on a Sunday', 2026, 2, 5, 0, 4],
  ['August 2026, which begins on a Saturday', 2026, 7, 6, 6, 5],
])('%s', (_, year, month, weeks, before, after) => {
  const grid = monthGrid(year, month);
  expect(grid).toHaveLength(weeks);
  expect(grid[0]?.filter((cell) => !cell)).toHaveLength(before);
  expect(grid.at(-1)?.filter((cell) => !cell)).toHaveLength(after);
  expect(grid.flat().find(Boolean)?.day).toBe(1);
});

// A page holds twelve years, here 2016 to 2027.
test('years turn page by page', () => {
  expect([yearPage(2026)[0], yearPage(2027).at(-1), yearPage(2028)[0]]).toEqual([2016, 2027, 2028]);
});

test('a year is open when one of its days is', () => {
  expect([2025, 2026, 2027].map((year) => isYearWithin(year, '2026-02-10', '2026-12-17'))).toEqual([
    false,
    true,
    false,
  ]);
  expect([2025, 2026, 2080].map((year) => isYearWithin(year, '2026-03-01'))).toEqual([false, true, true]);
  // Bounds that cross leave no day open.
  expect(isYearWithin(2026, '2026-05-01', '2026-04-01')).toBe(false);
});
