import { focusManager, MutationCache, partialMatchKey, QueryClient } from '@tanstack/react-query';
import type { InfiniteData, Mutation, Query } from '@tanstack/react-query';
import { Platform } from 'react-native';

import { isChangedBy, keepUpdates } from '@/core/server/optimistic';
import { ApiError, ChangeUnanswered, mayPass, TOO_LATE } from '@/core/server/request';
import { onUserChange } from '@/core/session/userChange';
import { onAppStateChange } from '@/platform/appState';

/** Repeats only what may pass by itself: no connection and a server in trouble, not a refusal. */
export function retryQuery(earlierFailures: number, failure: unknown): boolean {
  if (earlierFailures >= 2) return false;
  if (!(failure instanceof ApiError)) return earlierFailures === 0;
  // Whoever has waited in vain for so long is told, instead of waiting as long again.
  if (failure.body === TOO_LATE) return false;
  // Who was asked too often wants a rest first.
  return mayPass(failure) && failure.status !== 429;
}

/** The usual `staleTime`: for how many milliseconds an answer counts as fresh. */
export const FRESH = 30_000;

/**
 * Why a list is refetched after a write, or isn't. What a write changes may be named, counted or listed on any screen, so
 * it leaves every query stale: each is refetched when somebody next looks at it. At once only those in view are that the
 * write names in its `refetches`; all of them, where it names none. So it is after a failure too: a refusal may come from
 * somebody having been quicker, and a lost answer from a club that has stored it.
 */
async function refetchAfter(failure: unknown, mutation: Mutation<unknown, unknown, unknown>): Promise<void> {
  const { refetches: named, lasts } = mutation.meta ?? {};
  /**
   * A row that the write has changed in its list needn't be read again. But after a failure, or where the list was read
   * meanwhile, only the club knows how the row stands.
   */
  const isInDoubt = (query: Query) =>
    isChangedBy(mutation, query.queryKey) &&
    (failure !== null || wasReadSince(mutation.state.submittedAt, query.state));
  const isDue = (query: Query) =>
    named
      ? named.some((key) => partialMatchKey(query.queryKey, key)) || isInDoubt(query)
      : named === undefined && !isRefused(query.state);

  void queryClient.invalidateQueries({ predicate: isOfClub, refetchType: 'none' });
  for (const query of queryClient.getQueryCache().findAll({ predicate: isOfClub, fetchStatus: 'fetching' })) {
    // An answer that was asked for before the write would pass for a fresh one.
    query.promise?.then(
      () => query.invalidate(),
      () => {},
    );
  }

  const due = queryClient
    .getQueryCache()
    .findAll({ type: 'active', predicate: (query) => isOfClub(query) && isDue(query) });
  const refetched = Promise.all(due.map(readAgain));
  // A switch whose answer got lost stays as it was tapped until the club has told how it stands: turned back meanwhile, the
  // next tap would send the same again. After any other failure the reads would only take their time.
  const mayHold = failure instanceof ChangeUnanswered && mutation.meta?.updates;
  if (lasts && (!failure || mayHold)) await refetched;
}

async function readAgain({ queryKey, state, promise }: Query): Promise<void> {
  const only = { queryKey, exact: true, type: 'active' } as const;
  // Pages come one after the other, and never to an end if each write began them anew.
  const isLong = ((state.data as Partial<InfiniteData<unknown>> | null | undefined)?.pages?.length ?? 0) > 1;
  if (isLong) await promise?.catch(() => {});
  // `refetchQueries` calls off an answer on its way, but for a query's first one, which it would wait for.
  else if (state.data === undefined) void queryClient.cancelQueries(only);
  await queryClient.refetchQueries(only, { cancelRefetch: !isLong });
}

/** Reading page 3 (`fetchNextPage`) doesn't count: pages 1 and 2 are still those from before. */
const wasReadSince = (moment: number, { fetchStatus, fetchMeta, dataUpdatedAt }: Query['state']): boolean =>
  !fetchMeta?.fetchMore && (fetchStatus === 'fetching' || dataUpdatedAt > moment);

const isOfClub = ({ meta }: Query): boolean => !meta?.isForm;

/** The club won't show it, or has no such thing: no write of another record changes that. */
const isRefused = ({ status, data, error }: Query['state']): boolean =>
  status === 'error' && data === undefined && !mayPass(error);

/** How many milliseconds until what is on the screen is asked for once more, after it couldn't be read again. */
const NEXT_TRY = 10_000;

/**
 * On a flaky connection no event says when requests work again, and what has just been saved must not look unsaved for
 * long. After a failed `fetchNextPage` the user taps "Try again": a refetch would read all pages before it, too.
 */
const untilReadAgain = ({ state }: Query): number | false =>
  state.status === 'error' &&
  state.data !== undefined &&
  !state.fetchMeta?.fetchMore &&
  mayPass(state.error) &&
  NEXT_TRY;

export const queryClient: QueryClient = new QueryClient({
  mutationCache: new MutationCache({
    onSuccess: (answer, _input, _context, mutation) => {
      keepUpdates(queryClient, answer, mutation);
      for (const queryKey of mutation.meta?.forgets ?? []) {
        for (const query of queryClient.getQueryCache().findAll({ queryKey })) query.reset();
      }
    },
    onSettled: (_answer, failure, _input, _context, mutation) => refetchAfter(failure, mutation),
  }),
  defaultOptions: {
    // Without a connection the user is told so at once; the browser would otherwise hold requests back silently.
    queries: {
      staleTime: FRESH,
      refetchOnReconnect: true,
      refetchInterval: untilReadAgain,
      retry: retryQuery,
      // Reads are sent while their screen is being drawn: it may come after the refusal, and needn't ask again.
      retryOnMount: ({ state }) => Date.now() - state.errorUpdatedAt > 1000,
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});

// Ends running reads too: the next user on this phone must find nothing of the last one.
onUserChange(() => queryClient.clear());

// Who comes back to the app sees what is on the screen read again. A question of the system in between is no absence.
focusManager.setEventListener((setFocused) => {
  // A browser's window may stay in sight all day, and nothing in it can be pulled down. A click into it is a return, too.
  if (Platform.OS === 'web') window.addEventListener('focus', () => setFocused());
  return onAppStateChange((state) => setFocused(state !== 'background'));
});
