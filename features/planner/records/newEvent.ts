import { addDays } from '@/core/dates/weeks';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { appendGiven } from '@/data/shared/forms';

export const LOCATION_TYPES = ['Internal', 'External'] as const;
export type LocationType = (typeof LOCATION_TYPES)[number];

export interface EventInput {
  name: string;
  teamId: string;
  date: string;
  fromTime: string;
  /** Empty when the end is open. One that isn't after the start is the next day's. */
  toTime: string;
  locationType: LocationType;
  /** Where it takes place in the club. */
  courtIds: readonly string[];
  /** Where it takes place outside. */
  location: string;
  clubId: number | null;
  icon: PickedFile | null;
}

/** The server takes events at an address for each kind of staff. */
export function addEventPathForRole(role: string): string {
  const kind = ['coach', 'supervisor'].find((word) => role.toLowerCase().includes(word));
  return `/${kind ?? 'club-manager'}/add-event/`;
}

export function buildEventForm(input: EventInput): FormData {
  const { name, teamId, date, fromTime, toTime, clubId, locationType } = input;
  const form = new FormData();
  const moment = (end: 'from' | 'to', time: string, day = date) =>
    time && { [`${end}_hour`]: `${time}:00`, [`${end}_datetime`]: `${day}T${time}:00` };
  appendGiven(form, {
    name,
    team: teamId,
    date,
    ...moment('from', fromTime),
    ...moment('to', toTime, toTime > fromTime ? date : addDays(date, 1)),
    club: clubId === null ? '' : String(clubId),
    location_type: locationType,
  });
  if (locationType === 'Internal') for (const court of input.courtIds) form.append('courts', court);
  else appendGiven(form, { location: input.location });
  appendFile(form, 'icon', input.icon);
  return form;
}
