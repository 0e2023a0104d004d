import { hashKey } from '@tanstack/react-query';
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
  /** What the write makes of its row, also of one that shows it already; null when the record goes. */
  toRow: (row: Row, input: Input) => Row | null;
}

/** An optimistic update of one record: its row changes at once in every list, and is as before when the server refuses. */
export function useRecordWrite<Input, Row extends RowId>({
  write,
  idOf,
  lists,
  toRow,
  heard = 'form.saved',
  ...meta
}: RecordWrite<Input, Row>) {
  const updates = (input: Input) => {
    const change = (held: HeldList<Row>) => withRow(held, idOf(input), (row) => toRow(row, input));
    return lists.map((queryKey) => ({ queryKey, change }));
  };
  return useMutationOnce({
    mutationFn: write,
    recordOf: (input) => idOf(input) && hashKey([lists, idOf(input)]),
    meta: { heard, updates, ...meta },
  });
}

export const useDeletion = (remove: (id: string) => Promise<unknown>, lists: readonly QueryKey[]) =>
  useRecordWrite<string, RowId>({
    write: remove,
    idOf: (id) => id,
    lists,
    toRow: () => null,
    heard: 'form.deleted',
  });
