import { hashKey, useQueryClient } from '@tanstack/react-query';
import type { MutationMeta, QueryKey } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';

import { withRow } from './lists';
import type { HeldList } from './lists';
import type { RowId } from './rows';

interface RecordWrite<Input, Row> extends MutationMeta {
  write: (input: Input) => Promise<unknown>;
  /** Empty for a new record. */
  idOf: (input: Input) => string;
  /** The keys of all lists that show the record. */
  lists: readonly QueryKey[];
  /** What the write makes of its row; null when the record goes. */
  toRow: (row: Row, input: Input) => Row | null;
}

/**
 * An optimistic update of one record. Its row changes at once in every list that is there, and is rolled back when the
 * server refuses. Afterwards the lists are refetched, as after any write.
 */
export function useRecordWrite<Input, Row extends RowId>({
  write,
  idOf,
  lists,
  toRow,
  heard = 'form.saved',
  ...meta
}: RecordWrite<Input, Row>) {
  const queries = useQueryClient();
  return useMutationOnce({
    mutationFn: write,
    recordOf: (input) => idOf(input) && hashKey([lists, idOf(input)]),
    meta: { heard, ...meta },
    onMutate: async (input) => {
      const filters = lists.map((queryKey) => ({ queryKey, predicate: hasData }));
      // An answer on its way would undo the change for a moment.
      await Promise.all(filters.map((filter) => queries.cancelQueries(filter)));
      const changed = (held: HeldList<Row>) => withRow(held, idOf(input), (row) => toRow(row, input));
      return filters
        .flatMap((filter) => queries.getQueriesData<HeldList<Row>>(filter))
        .map(([queryKey, before]) => {
          const after = queries.setQueryData<HeldList<Row>>(queryKey, before && changed(before));
          // What has come since must not be lost with it.
          return () => queries.setQueryData<HeldList<Row>>(queryKey, (now) => (now === after ? before : now));
        });
    },
    onError: (_failure, _input, rollbacks) => rollbacks?.forEach((rollBack) => rollBack()),
  });
}

const hasData = ({ state }: { state: { data: unknown } }) => state.data !== undefined;

export const useDeletion = (remove: (id: string) => Promise<unknown>, lists: readonly QueryKey[]) =>
  useRecordWrite<string, RowId>({
    write: remove,
    idOf: (id) => id,
    lists,
    toRow: () => null,
    heard: 'form.deleted',
  });
