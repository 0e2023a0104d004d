import { addDays } from './weeks';

/** What lies on one day or several. Days are "YYYY-MM-DD". */
export interface Span {
  date: string;
  /** One day when it is empty or not after `date`. */
  endDate: string;
}

const lastDay = ({ date, endDate }: Span) => (endDate > date ? endDate : date);

const MOST_DAYS = 400;

/** The days of an event, as far as they lie within the bounds. */
export function eventDays(event: Span, from = '', to = ''): string[] {
  if (!event.date) return [];
  const end = lastDay(event);
  const last = to && to < end ? to : end;
  const days: string[] = [];
  let day = from > event.date ? from : event.date;
  while (day && day <= last && days.length < MOST_DAYS) {
    days.push(day);
    day = addDays(day, 1);
  }
  return days;
}

export const eventCoversDate = (event: Span, date: string): boolean =>
  event.date !== '' && date >= event.date && date <= lastDay(event);
