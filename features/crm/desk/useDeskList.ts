import { useState } from 'react';

import { grouped } from '@/core/numbers';
import { sinceLastWrite } from '@/core/queryClient';
import type { Keys } from '@/core/readers';
import { afterTyping, useSessionQuery } from '@/data/shared/hooks';
import { existingPage } from '@/data/shared/pages';
import type { Listing, ListRow } from '@/ui/list/listing';

import { CRM_PAGE_SIZE, getCrmPage, stat } from './pages';
import type { Source } from './pages';

/** What a list is narrowed by, under the server's names; empty for all. */
export type Filters = { readonly search?: string } & Readonly<Record<string, string | boolean>>;

export interface DeskSource<Row> extends Source<Row> {
  /** What a write to these records asks for anew. */
  queryKey: readonly string[];
}

export interface DeskList<Row, Asked extends Filters = Filters> extends Listing<Row> {
  filters: Asked;
  /** Begins again at the first page. */
  filter: (changes: Partial<Asked>) => void;
  /** One of the server's figures by the names that it may have; a dash while the list can't be read. */
  figure: (names: Keys, fallback?: number) => string;
}

/** One of a desk's lists, with what the user narrows it by and the page that they have turned to. */
export function useDeskList<Row extends ListRow, Asked extends Filters>(
  { queryKey, ...source }: DeskSource<Row>,
  start: Asked,
): DeskList<Row, Asked> {
  const [{ filters, page }, ask] = useState({ filters: start, page: 1 });
  const query = useSessionQuery({
    queryKey: [...queryKey, filters, page],
    queryFn: ({ signal }) =>
      afterTyping(page === 1 ? filters.search : '', () =>
        existingPage(page, (one) => getCrmPage(source, filters, one, signal)),
      ),
    keepLast: queryKey,
    // A page that was gone may be there again.
    staleTime: (asked) => (asked.state.data && asked.state.data.page !== page ? 0 : sinceLastWrite(asked)),
  });
  const { data, isError, isFetching, isPlaceholderData } = query;
  // Its last row has just been deleted: what takes its place is on the way.
  const isGone = data?.items.length === 0 && data.total > 0;
  // Stays there, also when the page that was asked for comes back.
  if (data && !isFetching && !isPlaceholderData && data.page !== page) ask({ filters, page: data.page });
  return {
    filters,
    filter: (changes) => ask({ filters: { ...filters, ...changes }, page: 1 }),
    figure: (names, fallback = 0) => (data ? grouped(stat(data.stats, names) || fallback) : '—'),
    rows: data?.items ?? [],
    total: data?.total,
    query: {
      ...query,
      data: isGone ? undefined : data,
      isLoading: query.isLoading || (isGone && !isError),
    },
    pager: {
      page: page - 1,
      // A page that can't be read still leads back.
      pageCount: Math.max(page, Math.ceil((data?.total ?? 0) / CRM_PAGE_SIZE)),
      onChange: (turned) => ask({ filters, page: turned + 1 }),
    },
  };
}
