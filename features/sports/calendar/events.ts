import { addDays } from './weeks';

/** An event of a month calendar. All fields are texts, empty when absent; days are "YYYY-MM-DD", times "HH:MM". */
export interface PlannerEvent {
  /** Unique in its calendar. */
  id: string;
  title: string;
  date: string;
  /** One day when it is empty or not after `date`. */
  endDate: string;
  startTime: string;
  endTime: string;
  type: string;
  sport: string;
  team: string;
  coach: string;
  location: string;
  status: string;
  description: string;
  category: string;
}

const EMPTY: PlannerEvent = {
  id: '',
  title: '',
  date: '',
  endDate: '',
  startTime: '',
  endTime: '',
  type: '',
  sport: '',
  team: '',
  coach: '',
  location: '',
  status: '',
  description: '',
  category: '',
};

export const plannerEvent = (fields: Partial<PlannerEvent>): PlannerEvent => ({ ...EMPTY, ...fields });

type Span = Pick<PlannerEvent, 'date' | 'endDate'>;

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
