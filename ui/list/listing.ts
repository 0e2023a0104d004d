import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';

import { whileUserStays } from '@/core/session/userChange';
import type { PagerProps } from '@/ui/dashboard/Pager';
import type { QueryState } from '@/ui/state/QueryBoundary';

export interface ListRow {
  id: string;
  /** The id isn't the record's own, and another page may have it too. */
  noId?: true;
}

/** What there is to say of a list and how it goes on. */
export interface Listing<Row> {
  rows: readonly Row[];
  query: QueryState;
  /** What is there is being read again, and may come otherwise: the server alone knows what belongs to it. */
  isReading?: boolean;
  /** How many the server has. */
  total?: number;
  /** What the list goes on with; absent at its end. */
  next?: NextPage;
  /** For those that are leafed through instead. */
  pager?: PagerProps;
}

export interface NextPage {
  /** It, or the pages before it once more. */
  isReading: boolean;
  /** It alone. */
  isComing: boolean;
  /** Why it didn't come. After a failure it is for the user to ask again. */
  error: Error | null;
  read: () => Promise<unknown>;
}

export type PagedQuery<Row> = UseInfiniteQueryResult<InfiniteData<{ items: readonly Row[]; total?: number }>>;

/** A list that goes on by itself as the user comes near its end. Narrow its `rows` as you like: it goes on all the same. */
export function endless<Row extends ListRow>(query: PagedQuery<Row>): Listing<Row> {
  const { data } = query;
  const rows = rowsOf(data?.pages ?? []);
  const total = data?.pages[0]?.total;
  return {
    rows,
    query,
    // Some servers tell the length of the first page, others count rows that this user isn't shown.
    total: total === undefined ? total : rows.length && Math.max(total, rows.length),
    next: nextOf(query),
  };
}

type PagesQuery = UseInfiniteQueryResult<InfiniteData<unknown>>;

/** For a `NextPage` below a list that draws its rows in its own way. */
export function nextOf(query: PagesQuery): NextPage | undefined {
  const { error, isFetching, isFetchingNextPage: isComing, isEnabled, hasNextPage, fetchNextPage } = query;
  if (!hasNextPage) return undefined;
  // A screen that nobody sees asks for nothing.
  const isReading = isFetching || !isEnabled;
  const read = async () => {
    // Whoever asks while the pages before are read again gets only those, and so does who is overtaken by that.
    for (let held = pagesIn(query); ;) {
      // After a sign-out nothing more is asked for.
      const now = await whileUserStays(fetchNextPage({ cancelRefetch: false })).catch(() => undefined);
      if (!now?.hasNextPage || now.isError || pagesIn(now) > held) return;
      held = pagesIn(now);
    }
  };
  return { isReading, isComing, error, read };
}

const pagesIn = ({ data }: PagesQuery): number => data?.pages.length ?? 0;

/** What came in meanwhile pushes the end of one page onto the next, so a record may come twice. */
function rowsOf<Row extends ListRow>(pages: readonly { items: readonly Row[] }[]): Row[] {
  const known = new Set<string>();
  return pages
    .flatMap(({ items }) => items)
    .filter(({ id, noId }) => noId || (!known.has(id) && known.add(id)));
}
