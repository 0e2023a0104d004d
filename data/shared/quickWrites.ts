import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import type { MutationKey, MutationMeta, QueryClient, QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';

import { inOrder } from '@/core/server/inOrder';

/** What is on its way to the server, in the order in which it was written. */
export const useUnderway = <Variables>(mutationKey: MutationKey) =>
  useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as Variables,
  });

interface QuickWrite<Variables> {
  /** Lists lay the writes under this key over what they have read, so that a tap shows at once. */
  mutationKey: MutationKey;
  /** Of the lists that hold the records. */
  queryKey: QueryKey;
  write: (variables: Variables) => Promise<unknown>;
  /** The writes to one record keep their order. */
  recordOf: (variables: Variables) => string;
  /** Puts what the server has taken into the lists. */
  keep: (queries: QueryClient, written: Variables) => void;
  /** Nothing by itself: a control says how it stands. */
  heard?: MutationMeta['heard'];
}

/** Throttles the refetching: as long as taps follow each other within this time, the lists hold them already. */
const REST = 2000;

/**
 * Optimistic updates for small writes that follow each other quickly. The lists hold what they have read, and what is
 * under way is laid over it: a refused write is rolled back by ending.
 */
export function useQuickWrite<Variables>({
  mutationKey,
  queryKey,
  write,
  recordOf,
  keep,
  heard,
}: QuickWrite<Variables>) {
  const queries = useQueryClient();
  const rest = useRef<{ since: number; due?: ReturnType<typeof setTimeout> }>({ since: 0 });
  const mutation = useMutation({
    mutationKey,
    mutationFn: (variables: Variables) => inOrder(recordOf(variables), () => write(variables)),
    meta: { heard, refetch: 'later' },
    // An answer from before the tap would undo it for a moment. Whoever still waits for a first answer goes on waiting.
    onMutate: () => queries.cancelQueries({ queryKey, predicate: ({ state }) => state.data !== undefined }),
    onSuccess: (_done, written) => keep(queries, written),
    onSettled: () => {
      // Once after the last of them, not after each: a large squad's month takes its time.
      if (queries.isMutating({ mutationKey }) !== 1) return;
      const readAgain = () => void queries.refetchQueries({ type: 'active', stale: true });
      // A tap that is under way by then would be undone for a moment, and has the lists read again itself.
      const readLater = () => queries.isMutating({ mutationKey }) === 0 && readAgain();
      const { since, due } = rest.current;
      clearTimeout(due);
      const isFirst = Date.now() - since > REST;
      rest.current = { since: Date.now(), due: isFirst ? undefined : setTimeout(readLater, REST) };
      if (isFirst) readAgain();
    },
  });
  /** False once something else has been written to the record: trying this again would undo it. */
  const isLatest = (written: Variables): boolean =>
    queries
      .getMutationCache()
      .findAll({ mutationKey })
      .map(({ state }) => state.variables as Variables)
      .filter((other) => recordOf(other) === recordOf(written))
      .at(-1) === written;
  return { ...mutation, isLatest };
}
