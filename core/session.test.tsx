import { MutationObserver } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';
import english from '@/i18n/en';
import { translator } from '@/i18n/translator';
import { alertClosed, registerAlertHost } from '@/ui/alerts/queue';

import { apiClient, getAuthToken, setAuthToken } from './api';
import * as config from './config';
import { currentSession } from './liveSession';
import { queryClient } from './queryClient';
import { AuthProvider, useAuthStore } from './session';
import { loadStoredAuth } from './storedSession';

/** What the phone keeps. Each write takes as long as the test says. */
const mockKept = new Map<string, string>();
let mockDelay = 0;
function mockStore(get: string, set: string, remove: string) {
  return {
    [get]: async (name: string) => mockKept.get(name) ?? null,
    [set]: async (name: string, text: string) => {
      await new Promise((resolve) => setTimeout(resolve, mockDelay));
      mockKept.set(name, text);
    },
    [remove]: async (name: string) => void mockKept.delete(name),
  };
}
jest.mock('@/platform/secureStore', () => mockStore('getSecret', 'setSecret', 'deleteSecret'));
jest.mock('@/platform/documents', () => mockStore('readDocument', 'writeDocument', 'deleteDocument'));

let club: TestClub;
const alerts: string[] = [];

beforeAll(async () => {
  club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
  translator.addTexts('en', english);
  registerAlertHost((request) => {
    alerts.push(request.title);
    alertClosed();
  });
});

afterEach(async () => {
  currentSession().signOut();
  await loadStoredAuth();
  mockDelay = 0;
});

afterAll(() => club.close());

const signIn = (persona: 'coach' | 'parent' = 'coach') => {
  const token = club.tokenFor(persona);
  currentSession().signIn(token, { id: 2 });
  return token;
};

test('a session survives a restart and a provider that is drawn anew', async () => {
  const token = signIn();
  await currentSession().refreshUser();
  await expect(loadStoredAuth()).resolves.toEqual({
    token,
    user: expect.objectContaining({
      first_name: 'Omar',
      allowed_features: expect.arrayContaining(['Sports']),
    }),
  });

  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <AuthProvider initialToken="of the start">{children}</AuthProvider>
  );
  const { result, unmount } = renderHook(useAuthStore, { wrapper });
  expect(result.current).toMatchObject({ isAuthenticated: true, token });
  unmount();
});

test('an older file hands its token to the secure store', async () => {
  mockKept.set('app-auth', '{"token":"old","user":{"id":2}}');
  await expect(loadStoredAuth()).resolves.toEqual({ token: 'old', user: { id: 2 } });
  expect([...mockKept]).toEqual([
    ['app-auth', '{"user":{"id":2}}'],
    ['maltrevo.auth.token', 'old'],
  ]);

  mockKept.set('app-auth', '{"user"');
  await expect(loadStoredAuth()).resolves.toEqual({ token: 'old', user: null });
  mockKept.clear();
  mockKept.set('app-auth', '{"user":{"id":2}}');
  await expect(loadStoredAuth()).resolves.toBeNull();
});

test('signing out leaves nothing behind, however late the answers are', async () => {
  const profile = ['profile'];
  let release = () => {};
  club.twist('GET *', { after: new Promise<void>((resolve) => (release = resolve)), times: 2 });
  mockDelay = 30;
  signIn();
  queryClient.setQueryData(['players'], ['Karim']);
  const read = queryClient.fetchQuery({
    queryKey: profile,
    queryFn: () => apiClient('/user-generals/profile/'),
  });
  const refresh = currentSession().refreshUser();
  const write = new MutationObserver(queryClient, {
    mutationFn: () => apiClient('/user-generals/profile/'),
    onSettled: () => queryClient.setQueryData(['players'], ['Karim']),
  });
  void write.mutate();

  currentSession().signOut();
  release();
  await expect(read).rejects.toBeDefined();
  await refresh;
  await waitFor(() => expect(club.requests.length).toBeGreaterThanOrEqual(3));
  await new Promise((resolve) => setTimeout(resolve, 50));

  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(currentSession()).toMatchObject({ isAuthenticated: false, token: null, user: null });
  expect(getAuthToken()).toBeNull();
  await expect(loadStoredAuth()).resolves.toBeNull();
  expect(mockKept.size).toBe(0);
});

test('signing in again keeps what the same user has read', () => {
  signIn();
  queryClient.setQueryData(['players'], ['Karim']);
  signIn();
  expect(queryClient.getQueryData(['players'])).toEqual(['Karim']);
});

test('an expired session ends once, with one alert', async () => {
  const { result } = renderHook(useAuthStore, { wrapper: AuthProvider });
  act(() => void signIn());
  club.expire();
  const reads = ['profile', 'trusted-devices'].map((name) => apiClient(`/user-generals/${name}/`));
  await act(() => Promise.allSettled(reads));
  expect(result.current.isAuthenticated).toBe(false);
  expect(alerts).toEqual(['Session expired']);
});

test('a session without a token counts as signed in, and sends and keeps nothing', async () => {
  renderHook(useAuthStore, { wrapper: AuthProvider });
  act(() => currentSession().signIn());
  expect(currentSession()).toMatchObject({ isAuthenticated: true, token: '__stub__' });
  const before = club.requests.length;
  await currentSession().refreshUser();
  expect(club.requests).toHaveLength(before);
  await expect(apiClient('/user-generals/profile/')).rejects.toMatchObject({ status: 401 });
  expect(club.requests.at(-1)?.headers.authorization).toBeUndefined();
  expect(currentSession().isAuthenticated).toBe(true);
  await expect(loadStoredAuth()).resolves.toBeNull();
  setAuthToken(null);
});
