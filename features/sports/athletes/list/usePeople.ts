import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import type { PageResult } from '@/data/shared/pages';
import { whenIdle } from '@/platform/whenIdle';

import { EMPTY_PEOPLE_FILTER } from './filter';

const START = { search: '', filter: EMPTY_PEOPLE_FILTER, page: 0 };

/** What the user wants to see of a list. Whoever narrows it begins at its first page. */
export function usePeopleView() {
  const [view, setView] = useState(START);
  return {
    ...view,
    narrow: (changes: Partial<Pick<typeof START, 'search' | 'filter'>>) =>
      setView((current) => ({ ...current, ...changes, page: 0 })),
    turnTo: (page: number) => setView((current) => ({ ...current, page })),
  };
}

export type PeopleView = ReturnType<typeof usePeopleView>;

interface Paging {
  /** The page that the user has turned to, counted from 0. */
  page: number;
  /** The rows of a page on the screen; the server's pages are longer. */
  size: number;
  /** How many more pages are read, so that turning to them takes no time. */
  ahead: number;
}

/** Cuts what the server sends into the pages of the screen, and has it send as much as they need. */
export function usePeoplePages<Person>(
  list: UseInfiniteQueryResult<InfiniteData<PageResult<Person>>>,
  { page, size, ahead }: Paging,
) {
  const { data, isPlaceholderData, hasNextPage, isEnabled, isFetching, isError, fetchNextPage, refetch } =
    list;
  const rows = data?.pages.flatMap(({ items }) => items) ?? [];
  const total = data?.pages[0]?.total;
  const length = hasNextPage || isPlaceholderData ? (total ?? 0) : rows.length;
  const pageCount = Math.max(1, Math.ceil(length / size));
  const shown = Math.min(page, pageCount - 1);
  const lacksRows = hasNextPage && rows.length < (shown + 1) * size;

  // After a failure it is for the user to ask again.
  const readsOn =
    isEnabled && hasNextPage && !isFetching && !isError && rows.length < (shown + 1 + ahead) * size;
  useEffect(() => {
    if (!readsOn) return;
    let wanted = true;
    const read = () => {
      if (wanted) void fetchNextPage();
    };
    // Each answer costs a moment in which nothing moves, so what nobody waits for is read between scrolls and taps.
    if (lacksRows) read();
    else whenIdle(read);
    return () => {
      wanted = false;
    };
  }, [readsOn, lacksRows, data, fetchNextPage]);

  return {
    people: useSame(rows.slice(shown * size, (shown + 1) * size)),
    /** Undefined until the first answer. */
    total,
    page: shown,
    pageCount,
    /** These are still the rows from before the list was narrowed. */
    outdated: isPlaceholderData,
    /** How the shown page stands: what is missing elsewhere is no trouble of its. */
    query: {
      isLoading: list.isLoading || (lacksRows && !isError),
      isError: list.isLoadingError || (isError && lacksRows),
      error: list.error,
      refetch: () => (lacksRows ? fetchNextPage() : refetch()),
    },
  };
}

/** The list from before while it holds the same: what comes in for other pages doesn't draw this one again. */
function useSame<Row>(rows: readonly Row[]) {
  const [kept, keep] = useState(rows);
  if (kept.length === rows.length && kept.every((row, place) => row === rows[place])) return kept;
  keep(rows);
  return rows;
}

export type PeoplePages<Person> = ReturnType<typeof usePeoplePages<Person>>;
