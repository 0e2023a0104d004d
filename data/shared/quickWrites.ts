import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import type { MutationKey, MutationMeta, QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';

import { inOrder } from '@/core/server/inOrder';
import type { OptimisticUpdate } from '@/core/server/optimistic';

/** What is on its way to the server, in the order in which it was written. */
export const useUnderway = <Variables>(mutationKey: MutationKey) =>
  useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as Variables,
  });

interface QuickWrite<Variables> {
  /** Of all writes that follow each other so. */
  mutationKey: MutationKey;
  write: (variables: Variables) => Promise<unknown>;
  /** The writes to one record keep their order. */
  recordOf: (variables: Variables) => string;
  updates: (variables: Variables) => readonly OptimisticUpdate[];
  /** Of the queries that are refetched when the taps rest. */
  queryKey: QueryKey;
  /** Nothing, unless it is given: the control that was tapped says how it stands. */
  heard?: MutationMeta['heard'];
}

/** Throttles the refetching: as long as taps follow each other within this time, the lists hold them already. */
const REST = 2000;

/** Optimistic updates for small writes that follow each other quickly. */
export function useQuickWrite<Variables>({
  mutationKey,
  write,
  recordOf,
  updates,
  queryKey,
  heard,
}: QuickWrite<Variables>) {
  const queries = useQueryClient();
  const rest = useRef<{ since: number; due?: ReturnType<typeof setTimeout> }>({ since: 0 });
  const mutation = useMutation({
    mutationKey,
    mutationFn: (variables: Variables) => inOrder(recordOf(variables), () => write(variables)),
    meta: { heard, updates, refetches: false },
    onSettled: () => {
      // Once after the last of them, not after each: a large squad's month takes its time.
      if (queries.isMutating({ mutationKey }) !== 1) return;
      const readAgain = () => void queries.refetchQueries({ queryKey, type: 'active', stale: true });
      // A tap that is under way by then has the lists read again itself.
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
