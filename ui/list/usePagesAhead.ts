import { useEffect, useState } from 'react';

import { whenIdle } from '@/platform/whenIdle';

import { endless } from './listing';
import type { Listing, ListRow, PagedQuery } from './listing';
import { pagesOf, usePager } from './useListView';
import type { PageInView } from './useListView';

interface Paging {
  /** The rows of a page on the screen; the server's pages are longer. */
  size: number;
  /** How many more pages are read, so that turning to them takes no time. */
  ahead: number;
}

/** A list that is leafed through: cuts what the server sends into short pages, and has it send as much as they need. */
export function usePagesAhead<Row extends ListRow>(
  query: PagedQuery<Row>,
  view: PageInView,
  { size, ahead }: Paging,
): Listing<Row> {
  const { data, hasNextPage, isEnabled, isFetching, isError, isPlaceholderData } = query;
  const { fetchNextPage, refetch } = query;
  const { rows, total } = endless(query);
  const length = hasNextPage || isPlaceholderData ? (total ?? 0) : rows.length;
  const pageCount = pagesOf(length, size);
  const shown = data && !isPlaceholderData ? Math.min(view.page, pageCount - 1) : view.page;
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
    rows: useSame(rows.slice(shown * size, (shown + 1) * size)),
    total,
    pager: usePager(view, shown, pageCount),
    // How the shown page stands: what is missing elsewhere is no trouble of its.
    query: {
      isLoading: query.isLoading || (lacksRows && !isError),
      isError: query.isLoadingError || (isError && lacksRows),
      error: query.error,
      isPlaceholderData,
      refetch: () => (lacksRows ? fetchNextPage() : refetch()),
    },
  };
}

/** Memoises a list while it holds the same: what comes in for other pages doesn't draw this one again. */
function useSame<Row>(rows: readonly Row[]) {
  const [kept, keep] = useState(rows);
  if (kept.length === rows.length && kept.every((row, place) => row === rows[place])) return kept;
  keep(rows);
  return rows;
}
