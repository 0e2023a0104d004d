import { hashKey, partialMatchKey, useQueryClient } from '@tanstack/react-query';
import type { InfiniteData, MutationMeta, Query, QueryClient, QueryKey } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';

import { isLong, withRow } from './lists';
import type { HeldList } from './lists';
import type { PageResult } from './pages';
import { recordAmong } from './rows';
import type { RowId } from './rows';

interface RecordWrite<Input, Row> {
  write: (input: Input) => Promise<unknown>;
  /** Empty for a new record. */
  idOf: (input: Input) => string;
  /** The keys of all lists that show the record. */
  lists: readonly QueryKey[];
  /** What the write makes of its row; null when the record goes. */
  toRow: (row: Row, input: Input) => Row | null;
  /** What else is old afterwards, as a `useWrite` names it. */
  changes?: (id: string) => readonly QueryKey[];
  heard?: MutationMeta['heard'];
  isEntry?: MutationMeta['isEntry'];
}

/**
 * A small change of one record. Its row changes at once in every list that is there, and goes back when the server
 * refuses. Afterwards the lists are read again; of one that would take dozens of requests, the row alone.
 */
export function useRecordWrite<Input, Row extends RowId>({
  write,
  idOf,
  lists,
  toRow,
  changes = () => [],
  heard = 'form.saved',
  isEntry,
}: RecordWrite<Input, Row>) {
  const queries = useQueryClient();
  const mutationKey = ['record', lists];
  return useMutationOnce({
    mutationKey,
    mutationFn: write,
    recordOf: (input) => idOf(input) && hashKey([lists, idOf(input)]),
    meta: { heard, isEntry },
    onMutate: async (input) => {
      const read = lists.map((queryKey) => ({ queryKey, predicate: ({ state }: Query) => !!state.data }));
      // An answer on its way would undo the change for a moment.
      await Promise.all(read.map((filter) => queries.cancelQueries(filter)));
      const changed = (held: HeldList<Row>) => withRow(held, idOf(input), (row) => toRow(row, input));
      const undo = read
        .flatMap((filter) => queries.getQueryCache().findAll(filter))
        .map((query) => replaceData(query, changed));
      return () => undo.forEach((putBack) => putBack());
    },
    onError: (_failure, _input, putBack) => putBack?.(),
    onSettled: (_done, _failure, input) => {
      const id = idOf(input);
      // An answer from between two writes would undo the second for a moment.
      const isLast = queries.isMutating({ mutationKey }) === 1;
      // A new one may belong anywhere.
      const byRow = ({ queryKey, state }: Query) =>
        id !== '' && isLong(state.data) && lists.some((list) => partialMatchKey(queryKey, list));
      for (const queryKey of [...lists, ...changes(id)]) {
        void queries.invalidateQueries({
          queryKey,
          predicate: (query) => !byRow(query),
          refetchType: 'none',
        });
      }
      if (!isLast) return;
      // Also what the writes before it have changed, which may be more than this one.
      void queries.refetchQueries({ type: 'active', predicate: ({ state }) => state.isInvalidated });
      for (const query of queries.getQueryCache().findAll({ predicate: byRow })) {
        void readRow(queries, query, id, () => queries.isMutating({ mutationKey }) === 0);
      }
    },
  });
}

export const useDeletion = (
  remove: (id: string) => Promise<unknown>,
  lists: readonly QueryKey[],
  changes?: (id: string) => readonly QueryKey[],
) =>
  useRecordWrite<string, RowId>({
    write: remove,
    idOf: (id) => id,
    lists,
    toRow: () => null,
    changes,
    heard: 'form.deleted',
  });

/** Gives the way back. The list keeps its age. */
function replaceData<Row>(query: Query, change: (held: HeldList<Row>) => HeldList<Row>): () => void {
  const before = query.state.data as HeldList<Row>;
  const after = change(before);
  query.setState({ data: after });
  return () => {
    // What has come since must not be lost with it.
    if (query.state.data === after) query.setState({ data: before });
    else query.invalidate();
  };
}

/** Takes a record's row from its page, as the club has it now: it knows more than what the write could tell. */
async function readRow(
  queries: QueryClient,
  query: Query,
  id: string,
  isWanted: () => boolean,
): Promise<void> {
  const { pages, pageParams } = query.state.data as Pages;
  const found = pages.findIndex(({ items }) => recordAmong(items, id));
  // Where a record has left, the others move up: the last page has got some that the next one won't bring.
  const place = found < 0 ? pages.length - 1 : found;
  const { queryFn, meta } = query.options;
  if ((found < 0 && !pages[place]?.nextPage) || typeof queryFn !== 'function') return;
  try {
    const { signal } = new AbortController();
    const asked = { client: queries, queryKey: query.queryKey, meta, signal, pageParam: pageParams[place] };
    const page = (await queryFn(asked)) as PageResult<RowId>;
    const row = recordAmong(page.items, id);
    if (!isWanted()) return;
    if (row) replaceData<RowId>(query, (held) => withRow(held, id, () => row));
    else if (found < 0) {
      // A page on its way would come with the list as it was.
      await queries.cancelQueries({ queryKey: query.queryKey, exact: true });
      query.setState({ data: withNewRows(query.state.data as Pages, place, page) });
    }
  } catch {
    query.invalidate();
  }
}

type Pages = InfiniteData<PageResult<RowId>>;

function withNewRows(held: Pages, place: number, page: PageResult<RowId>): Pages {
  const known = new Set(held.pages.flatMap(({ items }) => items.map(({ id }) => id)));
  const joining = page.items.filter(({ id }) => !known.has(id));
  const pages = held.pages.map((one, index) =>
    index === place ? { ...page, items: [...one.items, ...joining] } : one,
  );
  return { ...held, pages };
}
