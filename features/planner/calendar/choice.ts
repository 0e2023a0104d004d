import { daysInMonth, toIsoDate } from '@/core/dates/dateValues';
import type { MonthOfYear } from '@/core/dates/months';
import { eventCoversDate } from '@/core/dates/spans';
import type { ShownMonth } from '@/core/dates/useShown';
import { addDays, monthWeeks, weekInView } from '@/core/dates/weeks';
import type { PlannerEvent } from '@/data/calendar/events';
import type { CompetitionCalendarRow } from '@/data/competitions/statistics';

import { mergeCompetitionSpans } from '../records/competitions';

/** What of a month the calendar shows. */
export interface CalendarFilter {
  view: 'month' | 'week';
  /** Null for all. */
  coachId: string | null;
  sport: string | null;
}

/** The events of two months, each once. Where the club gives them no ids, two of them bear the same number. */
export function joined(events: PlannerEvent[], nearby: readonly PlannerEvent[]): PlannerEvent[] {
  const known = new Map(events.map((event) => [event.id, event]));
  const isSame = ({ id, date, title }: PlannerEvent) =>
    known.get(id)?.date === date && known.get(id)?.title === title;
  const added = nearby.filter((event) => !isSame(event));
  return [
    ...events,
    ...added.map((event) => (known.has(event.id) ? { ...event, id: `${event.date}.${event.id}` } : event)),
  ];
}

/** A month with the weeks around it. Competitions have no coach, so the calendar of one has only the server's events. */
export function withCompetitions(
  events: PlannerEvent[],
  competitions: readonly CompetitionCalendarRow[],
  { month, year, coachId }: MonthOfYear & Pick<CalendarFilter, 'coachId'>,
): PlannerEvent[] {
  return mergeCompetitionSpans(events, competitions, {
    from: addDays(toIsoDate(year, month - 1, 1), -7),
    to: addDays(toIsoDate(year, month - 1, daysInMonth(month, year)), 7),
    allowCarryIn: coachId === null,
  });
}

/** The chosen day, or else those that the calendar shows. */
export function daysInView({ day, month, year }: ShownMonth, view: CalendarFilter['view'], today: string) {
  if (day) return [day];
  const cells = view === 'week' ? weekInView({ month, year }, today) : monthWeeks(month, year).flat();
  return cells.flatMap((cell) => cell?.date ?? []);
}

/** The events of some days, in their order. */
export const listed = (events: readonly PlannerEvent[], days: readonly string[]): PlannerEvent[] =>
  events.filter((event) => days.some((day) => eventCoversDate(event, day))).sort(byStart);

function byStart(a: PlannerEvent, b: PlannerEvent): number {
  const [first, second] = [a.date + a.startTime, b.date + b.startTime];
  return first === second ? 0 : first < second ? -1 : 1;
}
