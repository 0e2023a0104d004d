import { dateRange } from '@/i18n/dateRange';

interface Dates {
  startDate: string;
  endDate: string;
}

/** "28 Dec – 3 Jan 2026": what lasts less than a year needs only the year in which it ends. */
export function competitionDates({ startDate, endDate }: Dates): string {
  const dates = dateRange(startDate, endDate);
  const yearLater = `${Number(startDate.slice(0, 4)) + 1}${startDate.slice(4)}`;
  return endDate < yearLater ? dates.replace(/\s\d{4}\s– /, ' – ') : dates;
}
