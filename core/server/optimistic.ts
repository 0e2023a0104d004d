import { partialMatchKey, useMutationState } from '@tanstack/react-query';
import type { MutationMeta, QueryClient, QueryKey } from '@tanstack/react-query';

/** What a write makes of the queries whose keys begin so. Methods, so that each write can name its own types. */
export interface OptimisticUpdate {
  queryKey: QueryKey;
  /**
   * It may meet an answer that holds the change already, so made twice it should come to the same as once. Counts can't:
   * they are right again when that query has been refetched.
   */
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

export const isChangedBy = (mutation: Sent, queryKey: QueryKey): boolean =>
  updateIn(mutation, queryKey) !== undefined;

/** Some have nothing to change: null is the club's answer that there is none. */
const changed = <Data>(data: Data, update?: OptimisticUpdate): Data =>
  update && data !== null && data !== undefined ? (update.change(data) as Data) : data;

/**
 * Optimistic updates: a query holds what the club has said, and what the user has written since is laid over it until
 * the club has answered. So a refused write is rolled back by ending, whatever has been read or written meanwhile.
 */
export function useUpdates(queryKey: QueryKey) {
  const running = useMutationState({
    filters: { status: 'pending', predicate: (mutation) => isChangedBy(mutation, queryKey) },
    select: (mutation) => updateIn(mutation, queryKey),
  });
  return <Data>(data: Data): Data => running.reduce(changed, data);
}

/** The club has taken the write: from now on the queries hold its changes themselves, before any is read again. */
export function keepUpdates(queries: QueryClient, answer: unknown, mutation: Sent): void {
  const answered = mutation.meta?.answered?.(answer, mutation.state.variables) ?? [];
  updates.set(mutation, [...answered, ...updatesOf(mutation)]);
  for (const query of queries.getQueryCache().getAll()) {
    const update = updateIn(mutation, query.queryKey);
    if (!update) continue;
    const keep = () => {
      // The answer is as old as it was: only reading it again makes it fresh.
      const { dataUpdatedAt: updatedAt } = query.state;
      queries.setQueryData(query.queryKey, (data: unknown) => changed(data, update), { updatedAt });
    };
    // An answer on its way may be from before the write.
    if (query.state.fetchStatus === 'fetching') query.promise?.then(keep, () => {});
    keep();
  }
  updates.set(
    mutation,
    updatesOf(mutation).map(({ queryKey }) => ({ queryKey, change: (data) => data })),
  );
}
