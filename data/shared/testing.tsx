import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import * as config from '@/core/config';
import { queryClient } from '@/core/server/queryClient';
import { AuthProvider } from '@/core/session/authStore';
import { currentSession } from '@/core/session/liveSession';

// Otherwise a query tells its news only after the `act` that it belongs to.
notifyManager.setScheduler(queueMicrotask);

interface Club {
  url: string;
  close: () => Promise<void>;
  tokenFor: (persona: 'admin' | 'coach') => string;
  requests: { method: string; path: string; query: Record<string, string>; body: unknown }[];
}

/** Gives a file's tests a club of their own, with its manager signed in before each. */
export function testInClub<Opened extends Club>(start: () => Promise<Opened>) {
  let opened: Opened;
  beforeAll(async () => {
    opened = await start();
    jest.replaceProperty(config, 'API_URL', opened.url);
  });
  beforeEach(() => currentSession().signIn(opened.tokenFor('admin'), { id: 1, club_id: 1 }));
  afterEach(() => act(() => currentSession().signOut()));
  afterAll(() => opened.close());

  return {
    club: () => opened,
    /** What a call sends, as "GET /path/?key=value" and the body of each request. */
    sentBy: async (call: () => Promise<unknown>) => {
      const before = opened.requests.length;
      await call();
      return opened.requests.slice(before).map(({ method, path, query, body }) => {
        const pairs = Object.entries(query).map((pair) => pair.join('='));
        return [`${method} ${path}${pairs.length > 0 ? '?' : ''}${pairs.join('&')}`, body];
      });
    },
  };
}

/** What stands around every screen: `render(<Screen />, { wrapper: InApp })`. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <AuthProvider>{children}</AuthProvider>
  </QueryClientProvider>
);

export function renderInApp<Result, Props>(hook: (props: Props) => Result, initialProps?: Props) {
  return renderHook(hook, { wrapper: InApp, initialProps });
}
