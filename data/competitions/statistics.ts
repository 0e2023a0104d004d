/*
 * Fetches the competition statistics and turns their results into calendar rows. The hook calls
 * getStatistics, which builds the address and passes the answer to toStatistics; that last step is
 * exported by itself, so it can run without a request.
 */
import { apiClient } from '@/core/server/api';
import { asRecord, pickArray, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';

import { COMPETITION_STATISTICS_KEY } from './keys';
import { categoryOf, toStatus, toType } from './types';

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

/** What the club's calendars show of its competitions. */
export interface CompetitionStatistics {
  calendar: CompetitionCalendarRow[];
}

/**
 * The flag is part of the key, so answers with and without the calendar are cached apart.
 */
export function useCompetitionStatistics(includeCalendar = false) {
  return useSessionQuery({
    queryKey: [...COMPETITION_STATISTICS_KEY, includeCalendar],
    queryFn: () => getStatistics(includeCalendar),
  });
}

export async function getStatistics(includeCalendar: boolean): Promise<CompetitionStatistics> {
  // False becomes undefined, so the parameter is left out instead of being sent as false.
  const query = queryString({ include_calendar: includeCalendar || undefined });
  return toStatistics(await apiClient(`/stakeholders_dashboard/competitions/statistics/${query}`));
}

/**
 * The list is taken from results directly, which is why pickArray gets no keys to search.
 */
export const toStatistics = (answer: unknown): CompetitionStatistics => ({
  calendar: pickArray(asRecord(unwrap(answer))?.results, []).map(toCalendarRow),
});

/**
 * Dates go through pickDay while the hours stay as the texts received. A sport given as 'Judo' is
 * used as it is; a record without a name gives an empty text.
 */
function toCalendarRow(row: unknown, position: number): CompetitionCalendarRow {
  const sport = asRecord(row)?.sport;
  return {
    id: rowId(row, ['id'], position).id,
    type: toType(row),
    name: pickString(row, ['name'], '—'),
    startDate: pickDay(row, ['start_date']),
    endDate: pickDay(row, ['end_date']),
    fromHour: pickString(row, ['from_hour']),
    toHour: pickString(row, ['to_hour']),
    location: pickString(row, ['location']),
    category: categoryOf(row),
    status: toStatus(row),
    sportName: typeof sport === 'string' ? sport : pickString(sport, ['name']),
  };
}
