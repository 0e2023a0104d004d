import type { UseQueryResult } from '@tanstack/react-query';

import type { Listing, ListRow } from './listing';

/** One short page, as the server sends it. */
interface Leaf<Row> {
  items: Row[];
  pageCount: number;
  /** Counted from 1; another than was asked for when that one is gone. */
  page: number;
}

/** The list for `PagedList`. The pager turns at once, before the page is there. */
export function leafOf<Row extends ListRow>(
  query: UseQueryResult<Leaf<Row>>,
  asked: number,
  turnTo: (page: number) => void,
): Listing<Row> {
  const { data, isPlaceholderData } = query;
  const page = data && !isPlaceholderData ? data.page : asked;
  return {
    rows: data?.items ?? [],
    query,
    pager: { page: page - 1, pageCount: data?.pageCount ?? 1, onChange: (next) => turnTo(next + 1) },
  };
}
