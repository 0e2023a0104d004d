/*
 * Checks how ranges shorten: a shared month or year is written once, equal days become one, and no
 * start gives an empty text.
 */
import { dateRange } from './dateRange';
import { plain } from './testing';

test.each([
  ['2025-03-03', '2025-03-05', '3–5 Mar 2025'],
  ['2025-03-03T10:00:00', '2025-03-03', '3 Mar 2025'],
  ['2025-02-28', '2025-03-02', '28 Feb – 2 Mar 2025'],
  ['2025-12-28', '2026-01-03', '28 Dec – 3 Jan 2026'],
  ['2025-09-20', '2025-09-24', '20–24 Sep 2025'],
  ['2025-03-03', '', '3 Mar 2025'],
  ['', '2025-03-05', ''],
])('%s to %s: %s', (start, end, label) => {
  // The no-break blanks would otherwise fail the comparison.
  expect(plain(dateRange(start, end))).toBe(label);
});
