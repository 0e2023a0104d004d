import { FRESH } from '@/core/server/queryClient';
import type { Keys } from '@/core/server/readers';
import { figure } from '@/core/words/numbers';
import { afterTyping, useSessionQuery } from '@/data/shared/hooks';
import { existingPage } from '@/data/shared/pages';
import { useServerPages, useListView } from '@/shell/uiKit';
import type { Listing, ListRow } from '@/shell/uiKit';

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
  const view = useListView(start);
  const filters = view.asked;
  const page = view.page + 1;
  const query = useSessionQuery({
    queryKey: [...queryKey, filters, page],
    queryFn: ({ signal }) =>
      afterTyping(page === 1 ? filters.search : '', () =>
        existingPage(page, (one) => getCrmPage(source, filters, one, signal)),
      ),
    keepLast: queryKey,
    // A page that was gone may be there again.
    staleTime: (asked) => (asked.state.data && asked.state.data.page !== page ? 0 : FRESH),
  });
  const { data } = query;
  return {
    ...useServerPages(query, view, CRM_PAGE_SIZE),
    filters,
    filter: view.narrow,
    figure: (names, fallback = 0) => (data ? figure(stat(data.stats, names) || fallback) : '—'),
  };
}
