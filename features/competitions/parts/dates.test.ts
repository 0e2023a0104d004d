import { plain } from '@/i18n/testing';

import { competitionDates } from './dates';

test.each([
  ['2025-12-28', '2026-01-03', '28 Dec – 3 Jan 2026'],
  ['2025-03-05', '2026-04-02', '5 Mar 2025 – 2 Apr 2026'],
  ['2025-09-01', '2027-05-30', '1 Sep 2025 – 30 May 2027'],
  ['2025-02-28', '2025-03-02', '28 Feb – 2 Mar 2025'],
])('%s to %s: %s', (startDate, endDate, dates) => {
  expect(plain(competitionDates({ startDate, endDate }))).toBe(dates);
});
