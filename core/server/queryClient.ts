import { focusManager, MutationCache, QueryClient } from '@tanstack/react-query';
import type { Mutation, Query } from '@tanstack/react-query';

import { ApiError, mayPass, TOO_LATE } from '@/core/server/request';
import { onUserChange } from '@/core/session/userChange';
import { onAppStateChange } from '@/platform/appState';

/** Repeats only what may pass by itself: no connection and a server in trouble, not a refusal. */
export function retryQuery(earlierFailures: number, failure: unknown): boolean {
  if (earlierFailures >= 2) return false;
  if (!(failure instanceof ApiError)) return earlierFailures === 0;
  // Whoever has waited in vain for so long is told, instead of waiting as long again.
  if (failure.body === TOO_LATE) return false;
  return mayPass(failure);
}

/** The usual `staleTime`: for how many milliseconds an answer counts as fresh. */
export const FRESH = 30_000;

/**
 * Why a list is refetched after a write: every mutation invalidates all queries, since what it changes may be named,
 * counted or listed on any screen. What is in view is refetched at once, what is hidden when somebody looks at it. So
 * it is after a failure too: a refusal may come from somebody having been quicker, and a lost answer from a club that
 * has stored it.
 */
async function invalidateAfter(
  failure: unknown,
  { meta, options }: Mutation<unknown, unknown, unknown>,
): Promise<void> {
  // An answer from between two optimistic updates would undo the second for a moment, so the last one refetches.
  const updating = queryClient.isMutating({ predicate: (other) => other.options.onMutate !== undefined });
  const refetches = updating === (options.onMutate ? 1 : 0) && meta?.refetch !== 'later';
  // A first answer that was asked for before the write would pass for a fresh one. Later ones are asked for anew anyway.
  if (refetches) void queryClient.cancelQueries({ predicate: ({ state }) => state.data === undefined });
  const refetched = queryClient.invalidateQueries({ refetchType: refetches ? 'active' : 'none' });
  // Without a connection the reads would take their time to fail.
  if (meta?.refetch === 'awaited' && !failure) await refetched;
}

/** How many milliseconds until what is on the screen is asked for once more, after it couldn't be read again. */
const NEXT_TRY = 10_000;

/**
 * A line that comes and goes tells nobody when it is back, and what has just been saved must not look unsaved for long.
 * The next page of a list is for the user to ask for again: here all pages before it would come too.
 */
const untilReadAgain = ({ state }: Query): number | false =>
  state.status === 'error' &&
  state.data !== undefined &&
  !state.fetchMeta?.fetchMore &&
  mayPass(state.error) &&
  NEXT_TRY;

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({
    onSettled: (_answer, failure, _input, _context, mutation) => invalidateAfter(failure, mutation),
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
focusManager.setEventListener((setFocused) =>
  onAppStateChange((state) => setFocused(state !== 'background')),
);
