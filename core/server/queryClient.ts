import { focusManager, MutationCache, QueryClient } from '@tanstack/react-query';
import type { Query } from '@tanstack/react-query';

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

/** How many milliseconds an answer counts as new. */
export const FRESH = 30_000;

let lastWrite = 0;

/**
 * Whatever the user writes may be named, counted or listed on any other screen. So an answer from before it is old,
 * and read again as soon as somebody looks at it; what is in view meanwhile is for the write to name.
 */
export const sinceLastWrite = ({ state }: Pick<Query, 'state'>): number =>
  state.dataUpdatedAt > lastWrite ? FRESH : 0;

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
  // A refusal may come from somebody having been quicker, and a lost answer from a club that has stored it.
  mutationCache: new MutationCache({ onSettled: () => void (lastWrite = Date.now()) }),
  defaultOptions: {
    // Without a connection the user is told so at once; the browser would otherwise hold requests back silently.
    queries: {
      staleTime: sinceLastWrite,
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
