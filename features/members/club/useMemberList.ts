import { endless, nextOf, usePagesAhead, useLocalPages, useListView } from '@/shell/uiKit';

import { LAST_PAGE } from './calls';
import { CLUB_MEMBER_FILTERS } from './filter';
import type { MemberFilter } from './filter';
import { useClubMembers } from './hooks';

const SIZE = 10;
const START = { search: '', filter: 'all' as MemberFilter };

/** The server finds members by their names only, so all of them are read, and those of a state are found here. */
export function useMemberList() {
  const view = useListView(START);
  const { search, filter } = view.asked;
  const query = useClubMembers(search);
  const whole = usePagesAhead(query, view, { size: SIZE, ahead: Infinity });
  const { rows, total } = endless(query);
  const isReading = query.isLoading || (query.hasNextPage && !query.isError);

  const kept = rows.filter(CLUB_MEMBER_FILTERS[filter].keeps);
  // Everybody has pages that haven't been read yet.
  const isLoading = filter === 'all' || (isReading && kept.length === 0);
  const narrowed = useLocalPages(kept, { ...query, isLoading }, view, SIZE);

  const active = rows.filter(CLUB_MEMBER_FILTERS.active.keeps).length;
  // The club may have more than are ever asked for.
  const isCut = query.data?.pages.length === LAST_PAGE && rows.length < (total ?? 0);
  const isWhole = query.data !== undefined && !query.hasNextPage && !isCut;
  return {
    search,
    filter,
    narrow: view.narrow,
    // Some of them may be among those that didn't come.
    list: filter === 'all' ? whole : { ...narrowed, next: query.isError ? nextOf(query) : undefined },
    isReading,
    /** Undefined while it can't be told. */
    counts: {
      total,
      active: isWhole ? active : undefined,
      inactive: isWhole ? rows.length - active : undefined,
    },
  };
}
