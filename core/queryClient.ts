import { MutationCache, QueryClient } from '@tanstack/react-query';
import type { Mutation } from '@tanstack/react-query';

import { ApiError, NETWORK_ERROR_STATUS } from '@/core/api';

/** Repeats only what may pass by itself: no connection and a server in trouble, not a refusal. */
export function retryQuery(earlierFailures: number, failure: unknown): boolean {
  if (earlierFailures >= 2) return false;
  if (failure instanceof ApiError) return failure.status === NETWORK_ERROR_STATUS || failure.status >= 500;
  return earlierFailures === 0;
}

// Signing out clears the cache. A write that ends after that never reports back: what follows a write
// (putting a list back as it was, say) would hand the last user's records to the next one.
const mutationCache = new MutationCache({
  onSuccess: (_data, _variables, _context, mutation) => restIfCleared(mutation),
  onError: (_error, _variables, _context, mutation) => restIfCleared(mutation),
});

function restIfCleared(mutation: Mutation<unknown, unknown, unknown>): Promise<never> | undefined {
  return mutationCache.find({ predicate: (kept) => kept === mutation })
    ? undefined
    : new Promise(() => undefined);
}

export const queryClient = new QueryClient({
  mutationCache,
  defaultOptions: {
    // Without a connection the user is told so at once; the browser would otherwise hold requests back silently.
    queries: {
      staleTime: 30_000,
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
      retry: retryQuery,
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});
