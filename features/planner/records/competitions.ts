import { timeIn } from '@/core/dates/timeValues';
import { asRecord, pickArray, pickString, unwrap } from '@/core/server/readers';
import { plannerEvent } from '@/data/calendar/events';
import type { PlannerEvent } from '@/data/calendar/events';
import { categoryOf, toStatus, toType } from '@/data/competitions/types';
import { rowId } from '@/data/shared/rows';

/** A dated competition as the competition statistics tell of it. */
export interface CompetitionCalendarRow {
  id: string;
  /** "Championship", "Camp" or "League" */
  type: string;
  name: string;
  startDate: string;
  endDate: string;
  /** A time, or "-" or an empty text for none. */
  fromHour: string;
  toHour: string;
  location: string;
  category: string;
  status: string;
  sportName: string;
}

export const toCalendarRows = (answer: unknown): CompetitionCalendarRow[] =>
  pickArray(asRecord(unwrap(answer))?.results, []).map(toCalendarRow);

function toCalendarRow(row: unknown, position: number): CompetitionCalendarRow {
  const sport = asRecord(row)?.sport;
  return {
    id: rowId(row, ['id'], position).id,
    type: toType(row),
    name: pickString(row, ['name'], '—'),
    startDate: pickString(row, ['start_date']),
    endDate: pickString(row, ['end_date']),
    fromHour: pickString(row, ['from_hour']),
    toHour: pickString(row, ['to_hour']),
    location: pickString(row, ['location']),
    category: categoryOf(row),
    status: toStatus(row),
    sportName: typeof sport === 'string' ? sport : pickString(sport, ['name']),
  };
}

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
