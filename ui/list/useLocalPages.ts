import type { QueryState } from '@/ui/state/QueryBoundary';

import type { Listing, ListRow } from './listing';
import { pagesOf, usePager } from './useListView';
import type { PageInView } from './useListView';

/** A list that is there as a whole, and shown in pages. */
export function useLocalPages<Row extends ListRow>(
  rows: readonly Row[],
  query: QueryState,
  view: PageInView,
  size: number,
): Listing<Row> {
  const pageCount = pagesOf(rows.length, size);
  const shown = query.isLoading ? view.page : Math.min(view.page, pageCount - 1);
  return {
    rows: rows.slice(shown * size, (shown + 1) * size),
    total: rows.length,
    query,
    pager: usePager(view, shown, pageCount),
  };
}
