import { timeIn } from '@/core/dates/timeValues';
import { plannerEvent } from '@/data/calendar/events';
import type { PlannerEvent } from '@/data/calendar/events';
import type { CompetitionCalendarRow } from '@/data/competitions/statistics';

interface Range {
  from: string;
  to: string;
  /** Whether competitions that the events lack are added when they touch the range. */
  allowCarryIn: boolean;
}

const competitionId = ({ type, id }: CompetitionCalendarRow) => `${type.toLowerCase()}_${id}`;

/** Calendar events know of a competition's first day only; its row knows the rest. */
export function mergeCompetitionSpans(
  events: PlannerEvent[],
  rows: readonly CompetitionCalendarRow[],
  { from, to, allowCarryIn }: Range,
): PlannerEvent[] {
  if (rows.length === 0) return events;
  const dated = rows.filter(({ startDate }) => startDate);
  const byId = new Map(dated.map((row) => [competitionId(row), row]));
  const merged = events.map((event) => {
    const row = byId.get(event.id.toLowerCase());
    return row ? completed(event, row) : event;
  });
  if (!allowCarryIn) return merged;

  const present = new Set(events.map(({ id }) => id.toLowerCase()));
  const missing = dated.filter((row) => {
    const end = row.endDate > row.startDate ? row.endDate : row.startDate;
    return !present.has(competitionId(row)) && end >= from && row.startDate <= to;
  });
  return [...merged, ...missing.map(toEvent)];
}

const completed = (event: PlannerEvent, row: CompetitionCalendarRow): PlannerEvent => ({
  ...event,
  endDate: row.endDate || event.endDate,
  startTime: event.startTime || timeIn(row.fromHour),
  endTime: event.endTime || timeIn(row.toHour),
  location: event.location || row.location,
  category: event.category || row.category,
});

const toEvent = (row: CompetitionCalendarRow): PlannerEvent =>
  plannerEvent({
    id: competitionId(row),
    title: row.name,
    date: row.startDate,
    endDate: row.endDate,
    startTime: timeIn(row.fromHour),
    endTime: timeIn(row.toHour),
    type: row.type,
    sport: row.sportName,
    location: row.location,
    status: row.status,
    category: row.category,
  });
