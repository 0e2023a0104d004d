import {
  infiniteQueryOptions,
  partialMatchKey,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import type {
  MutationKey,
  MutationMeta,
  Query,
  QueryClient,
  QueryKey,
  UseQueryOptions,
  UseQueryResult,
} from '@tanstack/react-query';
import { useEffect } from 'react';

import { useScreenInView } from '@/core/screenInView';
import { useMutationOnce } from '@/core/server/once';
import { useUpdates } from '@/core/server/optimistic';
import { useAuthStore } from '@/core/session/authStore';
import { onAppStateChange } from '@/platform/appState';

import { pageOrEnd } from './pages';
import type { PageResult } from './pages';

interface SessionQuery<Data> extends Omit<UseQueryOptions<Data>, 'enabled' | 'placeholderData'> {
  enabled?: boolean;
  /** While a list loads with another filter, it shows the rows of the last one. With a key: only if theirs begins so. */
  keepLast?: true | QueryKey;
}

/**
 * Whether the club's records may be asked for: by its people, for what they see. A screen that comes back into view
 * reads again what has grown old meanwhile.
 */
export function useMayRead(): boolean {
  const { isAuthenticated } = useAuthStore();
  return useScreenInView() && isAuthenticated;
}

/**
 * Prefetches while the screen is being drawn. By itself a query asks only afterwards, and a slow phone draws for as long
 * as the answer takes.
 */
function useAskEarly(queryKey: QueryKey, enabled: boolean, ask: (queries: QueryClient) => Promise<unknown>) {
  const queries = useQueryClient();
  // Whoever shows the query tells of a failure.
  if (enabled && !queries.getQueryState(queryKey)) ask(queries).catch(() => {});
}

export function useSessionQuery<Data>({ enabled = true, keepLast, ...query }: SessionQuery<Data>) {
  const mayRead = useMayRead();
  const lastAnswer = useLastAnswer(keepLast);
  const withUpdates = useUpdates(query.queryKey);
  const { select } = query;
  useAskEarly(query.queryKey, mayRead && enabled, (queries) =>
    queries.query({ ...query, select: undefined }),
  );
  return useQuery({
    ...query,
    select: (data) => (select ? select(withUpdates(data)) : withUpdates(data)),
    enabled: mayRead && enabled,
    placeholderData: keepLast ? lastAnswer : undefined,
  });
}

/** A query's placeholder data, while its answer is still coming: the answer to the question before. */
function useLastAnswer(alike: true | QueryKey = true) {
  const { isAuthenticated } = useAuthStore();
  const cache = useQueryClient().getQueryCache();
  return <Data>(last: Data | undefined, asked: Pick<Query, 'queryHash' | 'queryKey'> | undefined) => {
    // Signing out empties the cache; an answer that has left it may belong to somebody else.
    if (!isAuthenticated || !asked || cache.get(asked.queryHash) !== asked) return undefined;
    return alike === true || partialMatchKey(asked.queryKey, alike) ? last : undefined;
  };
}

/**
 * How reads stand, as one: a failed part of a list must not pass for an empty one. Whoever has an answer goes on with
 * it when a later read fails, since a pitch may lie out of reach.
 */
export function stateOf(reads: readonly UseQueryResult<unknown>[]) {
  const failed = reads.filter(({ isLoadingError }) => isLoadingError);
  return {
    isLoading: reads.some(({ isLoading }) => isLoading),
    isError: failed.length > 0,
    error: failed[0]?.error ?? null,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}

interface PagedQuery<Page> {
  queryKey: QueryKey;
  /** What the user has typed to search the list. */
  search?: string;
  read: (page: number, signal: AbortSignal) => Promise<Page>;
  enabled?: boolean;
  /** For a long list in a tab behind the one in view: until it is opened, its first answer is enough. */
  isHidden?: boolean;
  /** Visitors may read it too. */
  isPublic?: boolean;
}

/** A list that grows as the user scrolls. Narrowed, it stays as it was until its new rows are there. */
export function usePagedQuery<Page extends PageResult<unknown>>({
  queryKey,
  search,
  read,
  enabled = true,
  isHidden = false,
  isPublic = false,
}: PagedQuery<Page>) {
  const mayRead = useMayRead();
  const inView = useScreenInView();
  const lastAnswer = useLastAnswer();
  const withUpdates = useUpdates(queryKey);
  const asks = (isPublic ? inView : mayRead) && enabled;
  const pages = infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam, signal }) =>
      pageParam === 1 ? afterTyping(search, () => read(1, signal)) : pageOrEnd(read(pageParam, signal)),
    initialPageParam: 1,
    getNextPageParam: ({ nextPage }) => nextPage,
  });
  useAskEarly(queryKey, asks, (queries) => queries.infiniteQuery(pages));
  return useInfiniteQuery({
    ...pages,
    select: withUpdates,
    enabled: ({ state }) => asks && !(isHidden && state.data),
    placeholderData: lastAnswer,
  });
}

interface Search<Data> {
  queryKey: QueryKey;
  /** What the user has typed. */
  search: string;
  read: (signal: AbortSignal) => Promise<Data>;
  enabled?: boolean;
}

/** What the server finds for a text. The last finds stay until those for the next letter are there. */
export function useSearch<Data>({ queryKey, search, read, enabled }: Search<Data>) {
  return useSessionQuery({
    queryKey: [...queryKey, search],
    queryFn: ({ signal }) => afterTyping(search, () => read(signal)),
    keepLast: queryKey,
    enabled,
  });
}

const TYPING_PAUSE = 250;

/**
 * Debounces a search: it is asked for when the typing rests. Each letter makes a new query and calls off the one before;
 * a read that takes the query's signal is then never sent.
 */
export async function afterTyping<Data>(
  search: string | undefined,
  read: () => Promise<Data>,
): Promise<Data> {
  if (search) await new Promise((resolve) => setTimeout(resolve, TYPING_PAUSE));
  return read();
}

interface WriteOptions<Input> extends MutationMeta {
  /** Others may wait for it by this. */
  mutationKey?: MutationKey;
  /** For what is set by a tap: the last one counts, however slow the answers are. */
  recordOf?: (input: Input) => string;
}

/**
 * A write. It is done when the server has answered; what is in view is then refetched by itself, as `queryClient` sees
 * to. What changes one record that lists show is a `useRecordWrite`.
 */
export const useWrite = <Input, Output>(
  write: (input: Input) => Promise<Output>,
  { mutationKey, recordOf, heard = 'form.saved', ...meta }: WriteOptions<Input> = {},
) => useMutationOnce({ mutationKey, recordOf, mutationFn: write, meta: { heard, ...meta } });

/** Calls when the user comes back to the app, and to this screen. */
export function useRefetchOnForeground(callback: () => void) {
  const inView = useScreenInView();
  useEffect(() => {
    if (!inView) return;
    return onAppStateChange((state) => {
      if (state === 'active') callback();
    });
  }, [callback, inView]);
}
