import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useDeferredValue, useEffect, useState } from 'react';

import type { PageResult } from '@/data/shared/pages';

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
  const { data, isPlaceholderData, hasNextPage, isFetching, isError, fetchNextPage, refetch } = list;
  const rows = data?.pages.flatMap(({ items }) => items) ?? [];
  const total = data?.pages[0]?.total;
  const length = hasNextPage || isPlaceholderData ? (total ?? 0) : rows.length;
  const pageCount = Math.max(1, Math.ceil(length / size));
  const shown = Math.min(page, pageCount - 1);
  const lacksRows = hasNextPage && rows.length < (shown + 1) * size;

  // Each answer interrupts the drawing of rows, so what is read ahead waits until they stand.
  const isDrawn = useDeferredValue(data) === data;
  const readsAhead = isDrawn && rows.length < (shown + 1 + ahead) * size;
  // After a failure it is for the user to ask again.
  const readsOn = hasNextPage && !isFetching && !isError && (lacksRows || readsAhead);
  useEffect(() => {
    if (readsOn) void fetchNextPage();
  }, [readsOn, data, fetchNextPage]);

  return {
    people: rows.slice(shown * size, (shown + 1) * size),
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

export type PeoplePages<Person> = ReturnType<typeof usePeoplePages<Person>>;
