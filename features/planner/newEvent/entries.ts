import { isValidTime } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import type { PickedPhoto } from '@/shell/uiKit';

import type { EventInput, LocationType } from '../records/newEvent';

/** What the form of an event holds; texts and ids are empty until they are given. */
export interface EventEntries {
  name: string;
  image: PickedPhoto | null;
  sportId: string;
  teamId: string;
  date: string;
  from: TimeOfDay;
  to: TimeOfDay;
  locationType: LocationType | '';
  courtIds: readonly string[];
  location: string;
}

export const newEvent = (date: string): EventEntries => ({
  name: '',
  image: null,
  sportId: '',
  teamId: '',
  date,
  from: '',
  to: '',
  locationType: '',
  courtIds: [],
  location: '',
});

/** The event as it is sent, or undefined while something is missing. */
export function toEventInput(entries: EventEntries, clubId: number | null): EventInput | undefined {
  const { teamId, date, from, to, locationType, courtIds } = entries;
  const [name, location] = [entries.name.trim(), entries.location.trim()];
  const hasTimes = isValidTime(from) && (to === '' || isValidTime(to));
  const hasPlace = locationType === 'Internal' ? courtIds.length > 0 : location !== '';
  if (!name || !teamId || !date || !hasTimes || !locationType || !hasPlace) return undefined;
  return {
    name,
    teamId,
    date,
    fromTime: from,
    toTime: to,
    locationType,
    courtIds,
    location,
    clubId,
    icon: entries.image,
  };
}
