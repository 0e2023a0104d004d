/*
 * Turns raw answers about competitions into the rows of a list with its totals, and into the rows
 * of a calendar. No request is made here: callers hand in the answer, and both paths unwrap it
 * first. Type, status and category come from the helpers in types, so that unknown words get the
 * same fallbacks in both.
 */
import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/readers';
import type { CompetitionCalendarRow } from '@/data/calendar/competitions';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { categoryOf, toSource, toStatus, toType } from './types';
import type { CompetitionSource, CompetitionStatus, CompetitionType } from './types';

export interface CompetitionListRow extends RowId {
  source: CompetitionSource;
  name: string;
  type: CompetitionType;
  sportName: string;
  startDate: string;
  endDate: string;
  location: string;
  status: CompetitionStatus;
  /**
   * Null rather than an empty text when there is no image.
   */
  imageUrl: string | null;
}

export interface CompetitionList {
  rows: CompetitionListRow[];
  /** Of each type, whichever is listed. */
  totals: Record<CompetitionType, number>;
}

export function toCompetitionList(answer: unknown): CompetitionList {
  const opened = unwrap(answer);
  // Completes the key from the plural word, so total('leagues') reads total_leagues.
  const total = (type: string) => pickNumber(asRecord(opened), [`total_${type}`]);
  return {
    rows: pickArray(opened, ['results']).map(toListRow),
    totals: { Championship: total('championships'), League: total('leagues'), Camp: total('camps') },
  };
}

/**
 * A row with gaps still yields a full record: an unknown type becomes Championship, an unknown
 * status DRAFT, and a source other than 'event' becomes 'team'. The position goes to rowId along
 * with the row.
 */
const toListRow = (row: unknown, position: number): CompetitionListRow => ({
  ...rowId(row, ['id'], position),
  source: toSource(row),
  name: pickString(row, ['name'], '—'),
  type: toType(row),
  sportName: pickString(asRecord(row)?.sport, ['name']),
  startDate: pickString(row, ['start_date']),
  endDate: pickString(row, ['end_date']),
  location: pickString(row, ['location']),
  status: toStatus(row),
  imageUrl: pickString(row, ['image']) || null,
});

/** What the club's calendars show of its competitions. */
export interface CompetitionStatistics {
  calendar: CompetitionCalendarRow[];
}

export const toStatistics = (answer: unknown): CompetitionStatistics => ({
  calendar: pickArray(asRecord(unwrap(answer))?.results, []).map(toCalendarRow),
});

function toCalendarRow(row: unknown, position: number): CompetitionCalendarRow {
  // The sport may be a plain word or a record with a name, so it is held raw here and told apart
  // below.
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
