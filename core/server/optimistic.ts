import { partialMatchKey, useMutationState } from '@tanstack/react-query';
import type { MutationMeta, QueryClient, QueryKey } from '@tanstack/react-query';

/** What a write makes of the queries whose keys begin so. Methods, so that each write can name its own types. */
export interface OptimisticUpdate {
  queryKey: QueryKey;
  change(data: unknown): unknown;
}

/** Of a mutation, whatever it sends and gets. */
interface Sent {
  meta?: MutationMeta;
  state: { variables?: unknown };
}

const updates = new WeakMap<Sent, readonly OptimisticUpdate[]>();

/** As the write was sent, whatever its component shows by now. */
function updatesOf(mutation: Sent): readonly OptimisticUpdate[] {
  const known = updates.get(mutation) ?? mutation.meta?.updates?.(mutation.state.variables) ?? [];
  updates.set(mutation, known);
  return known;
}

const updateIn = (mutation: Sent, queryKey: QueryKey) =>
  updatesOf(mutation).find((update) => partialMatchKey(queryKey, update.queryKey));

/** Some have nothing to change: null is the club's answer that there is none. */
const changed = <Data>(data: Data, update?: OptimisticUpdate): Data =>
  update && data !== null && data !== undefined ? (update.change(data) as Data) : data;

/**
 * Optimistic updates: a query holds what the club has said, and what the user has written since is laid over it until
 * the club has answered. So a refused write is rolled back by ending, whatever has been read or written meanwhile.
 */
export function useUpdates(queryKey: QueryKey) {
  const running = useMutationState({
    filters: { status: 'pending', predicate: (mutation) => updateIn(mutation, queryKey) !== undefined },
    select: (mutation) => updateIn(mutation, queryKey),
  });
  return <Data>(data: Data): Data => running.reduce(changed, data);
}

/** What the club has taken the queries hold from now on, before any of them has been read again. */
export function keepUpdates(queries: QueryClient, mutation: Sent): void {
  for (const { queryKey, promise } of queries.getQueryCache().getAll()) {
    const update = updateIn(mutation, queryKey);
    if (!update) continue;
    const keep = () => {
      queries.setQueryData(queryKey, (data: unknown) => changed(data, update));
    };
    keep();
    // An answer on its way may be from before the write.
    promise?.then(keep, () => {});
  }
  updates.set(mutation, []);
}
