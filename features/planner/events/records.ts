import { asRecord, extractList, pickId, pickNumber, pickString } from '@/core/server/readers';
import { pickClock, pickDay } from '@/data/shared/readers';

import { LOCATION_TYPES } from '../records/newEvent';
import type { LocationType } from '../records/newEvent';

/** An event of the club's list. Texts are empty when absent, days are "YYYY-MM-DD". */
export interface ClubEvent {
  id: string;
  name: string;
  sportId: string;
  branchId: string;
  location: string;
  venue: LocationType | null;
  date: string;
  endDate: string;
  fromHour: string;
  toHour: string;
  imageUrl: string;
  filesCount: number;
}

/** The latest first. What the desk for members runs is listed there, and a row without an id is no event. */
export function toClubEvents(answer: unknown): ClubEvent[] {
  return extractList(answer, ['results', 'events', 'data', 'items'])
    .filter((row) => asRecord(row)?.is_crm_event !== true)
    .map(toClubEvent)
    .filter(({ id }) => id !== '')
    .sort((a, b) => (a.date === b.date ? 0 : a.date < b.date ? 1 : -1));
}

function toClubEvent(row: unknown): ClubEvent {
  const files = asRecord(row)?.event_files;
  const venue = pickString(row, ['location_type']);
  return {
    id: pickId(row, ['id'], ''),
    name: pickString(row, ['name'], '—'),
    sportId: pickId(row, ['sport'], ''),
    branchId: pickId(row, ['branch'], ''),
    location: pickString(row, ['location']),
    venue: LOCATION_TYPES.find((type) => type === venue) ?? null,
    date: pickDay(row, ['date', 'from_datetime']),
    endDate: pickDay(row, ['end_date']),
    fromHour: pickClock(row, ['from_hour']),
    toHour: pickClock(row, ['to_hour']),
    imageUrl: pickString(row, ['icon_url', 'image_url']),
    filesCount: Array.isArray(files) ? files.length : pickNumber(asRecord(row), ['files_count']),
  };
}
