import { eventDays } from '@/core/dates/spans';
import type { Span } from '@/core/dates/spans';
import { monthWeeks, weekInView } from '@/core/dates/weeks';
import type { CalendarCell } from '@/core/dates/weeks';
import { useToday } from '@/core/dates/useToday';

import { CalendarDay } from './CalendarDay';
import { WeekGrid } from './WeekGrid';

interface Props<Event> {
  view: 'month' | 'week';
  year: number;
  /** 0 (January) to 11. */
  month: number;
  events: readonly Event[];
  /** "YYYY-MM-DD" */
  selectedDate: string | null | undefined;
  /** Gets null when the chosen day is tapped again. */
  onSelectDate: (date: string | null) => void;
  colorForEvent: (event: Event) => string;
}

/** A month or a week with a dot for each event. Its owner decides what it shows. */
export function PlannerCalendar<Event extends Span>({
  view,
  year,
  month,
  events,
  selectedDate,
  onSelectDate,
  colorForEvent,
}: Props<Event>) {
  const today = useToday();
  const weeks =
    view === 'month'
      ? monthWeeks(month + 1, year)
      : [weekInView({ month: month + 1, year, day: selectedDate }, today)];
  const eventsByDay = byDay(events, weeks);
  return (
    <WeekGrid weeks={weeks}>
      {(day) => (
        <CalendarDay
          {...day}
          isToday={day.date === today}
          selected={day.date === selectedDate}
          dots={(eventsByDay.get(day.date) ?? []).map(colorForEvent)}
          onPress={() => onSelectDate(day.date === selectedDate ? null : day.date)}
        />
      )}
    </WeekGrid>
  );
}

export default PlannerCalendar;

/** Only the days in view, however far an event reaches. */
function byDay<Event extends Span>(events: readonly Event[], weeks: readonly (CalendarCell | null)[][]) {
  const cells = weeks.flat().filter((cell) => cell !== null);
  const [from, to] = [cells[0]?.date, cells.at(-1)?.date];
  const days = new Map<string, Event[]>();
  for (const event of events) {
    for (const day of eventDays(event, from, to)) {
      const there = days.get(day);
      if (there) there.push(event);
      else days.set(day, [event]);
    }
  }
  return days;
}
