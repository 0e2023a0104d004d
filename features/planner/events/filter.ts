import { comparable } from '@/core/words/searchText';

import type { LocationType } from '../records/newEvent';
import type { ClubEvent } from './records';

/** What of the list is wanted; without it all is. */
export interface EventFilter {
  sportId?: string;
  venue?: LocationType;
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
      (sportId === undefined || event.sportId === sportId) &&
      (venue === undefined || event.venue === venue),
  );
}
