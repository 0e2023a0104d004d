import type { UseQueryResult } from '@tanstack/react-query';

import { ApiError } from '@/core/api';
import type { Listing, ListRow } from '@/ui/list/listing';

/** A list of which the server sends one short page at a time. */
interface Leaf<Row = unknown> {
  items: Row[];
  pageCount: number;
}

/** Pages are counted from 1. One that no longer exists, since its rows have left the list, gives way to the last. */
export async function existingPage<Found extends Leaf>(
  page: number,
  read: (page: number) => Promise<Found>,
): Promise<Found & { page: number }> {
  const found = await read(page).catch((failure: unknown) => {
    if (page > 1 && failure instanceof ApiError && failure.status === 404) return null;
    throw failure;
  });
  const last = found ? Math.max(1, found.pageCount) : page - 1;
  return found && page <= last ? { ...found, page } : existingPage(last, read);
}

/** The list for `PagedList`. The pager turns at once, before the page is there. */
export function leafOf<Row extends ListRow>(
  query: UseQueryResult<Leaf<Row> & { page: number }>,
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
