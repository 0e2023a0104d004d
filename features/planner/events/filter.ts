import { comparable } from '@/core/words/searchText';

import type { LocationType } from '../records/newEvent';
import type { ClubEvent } from './records';

/** What of the list is wanted; null for all. */
export interface EventFilter {
  sportId: string | null;
  venue: LocationType | null;
}

export function filtered(
  events: readonly ClubEvent[],
  search: string,
  { sportId, venue }: EventFilter,
): ClubEvent[] {
  const wanted = comparable(search.trim());
  return events.filter(
    (event) =>
      [event.name, event.location].some((text) => comparable(text).includes(wanted)) &&
      (sportId === null || event.sportId === sportId) &&
      (venue === null || event.venue === venue),
  );
}
