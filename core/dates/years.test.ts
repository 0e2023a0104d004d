import { isYearWithin, yearPage } from './years';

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
  expect(isYearWithin(2026, '2026-05-01', '2026-04-01')).toBe(false);
});
