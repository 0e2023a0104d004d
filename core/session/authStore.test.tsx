import { MutationObserver } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import type { TestClub, Twist } from '@/club-server/testing';
import english from '@/i18n/en';
import { translator } from '@/i18n/translator';
import { Alert, registerAlertHost } from '@/ui/alerts/queue';

import { AbortError } from '../abort';
import * as config from '../config';
import { apiClient, getAuthToken, setAuthToken } from '../server/api';
import { queryClient } from '../server/queryClient';
import { AuthProvider, useAuthStore } from './authStore';
import { currentSession } from './liveSession';
import { loadStoredAuth } from './storedSession';

/** What the phone keeps. Each write takes as long as the test says. */
const mockKept = new Map<string, string>();
let mockDelay = 0;
let mockRefusals = 0;
function refuseNowAndThen() {
  if (mockRefusals-- > 0) throw new Error('Keystore is busy');
}
function mockStore(get: string, set: string, remove: string) {
  return {
    [get]: async (name: string) => {
      if (get === 'getSecret') refuseNowAndThen();
      return mockKept.get(name) ?? null;
    },
    [set]: async (name: string, text: string) => {
      await new Promise((resolve) => setTimeout(resolve, mockDelay));
      if (set === 'setSecret') refuseNowAndThen();
      mockKept.set(name, text);
    },
    [remove]: async (name: string) => void mockKept.delete(name),
  };
}
jest.mock('@/platform/secureStore', () => mockStore('getSecret', 'setSecret', 'deleteSecret'));
jest.mock('@/platform/documents', () => mockStore('readDocument', 'writeDocument', 'deleteDocument'));

let club: TestClub;
/** What the user was shown; undefined when it was taken away. */
const alerts: (string | undefined)[] = [];

beforeAll(async () => {
  club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
  translator.addTexts('en', english);
  registerAlertHost((request) => void alerts.push(request?.title));
});

afterEach(async () => {
  currentSession().signOut();
  await loadStoredAuth();
  mockDelay = 0;
  alerts.length = 0;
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
  mockKept.delete('maltrevo.auth.token');
  mockKept.set('app-auth', '{"user":{"id":2}}');
  await expect(loadStoredAuth()).resolves.toBeNull();
});

test('a token that outlived its app opens nothing, neither now nor later', async () => {
  mockKept.clear();
  mockKept.set('maltrevo.auth.token', 'of the removed app');
  await expect(loadStoredAuth()).resolves.toBeNull();
  expect(mockKept.size).toBe(0);
});

/** Holds the next answer to the call until the result is called. */
function hold(call: string, answer: Pick<Twist, 'status' | 'body'> = {}) {
  const { until, release } = held();
  club.twist(call, { ...answer, after: until, times: 1 });
  return release;
}

const PROFILE = '/user-generals/profile/';
const asked = () => club.requests.length;
const quiet = () => new Promise((resolve) => setTimeout(resolve, 50));

test('signing out leaves nothing behind, however late the answers are', async () => {
  const before = asked();
  const releases = [1, 2, 3].map(() => hold(`GET ${PROFILE}`));
  mockDelay = 30;
  signIn();
  queryClient.setQueryData(['players'], ['Karim']);
  const read = queryClient.fetchQuery({ queryKey: ['profile'], queryFn: () => apiClient(PROFILE) });
  void currentSession().refreshUser();
  const write = new MutationObserver(queryClient, {
    mutationFn: () => apiClient(PROFILE),
    onSuccess: () => queryClient.setQueryData(['players'], ['Karim']),
  });
  const written = write.mutate();
  await waitFor(() => expect(asked() - before).toBe(3));
  Alert.alert('Delete Karim?');

  currentSession().signOut();
  releases.forEach((release) => release());
  await expect(read).rejects.toBeDefined();
  await expect(written).rejects.toThrow(AbortError);
  await quiet();

  expect(alerts).toEqual(['Delete Karim?', undefined]);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(currentSession()).toMatchObject({ isAuthenticated: false, token: null, user: null });
  expect(getAuthToken()).toBeNull();
  await expect(loadStoredAuth()).resolves.toBeNull();
  expect(mockKept.size).toBe(0);
});

test.each([
  ['is answered', 200],
  ['is refused', 500],
])('the second step of a write is not the next user’s when the first %s', async (_case, status) => {
  signIn();
  const before = asked();
  const release = hold('POST /score/', { status, body: {} });
  const post = (path: string) => apiClient(path, { method: 'POST' });
  const failed = jest.fn();
  post('/score/')
    .then(() => post('/note/'))
    .catch(failed);
  await waitFor(() => expect(asked() - before).toBe(1));

  currentSession().signOut();
  signIn('parent');
  release();
  await quiet();
  expect(asked() - before).toBe(1);
  expect(failed).toHaveBeenCalledWith(expect.any(AbortError));
});

test('another user finds nothing, the same one everything', () => {
  signIn();
  queryClient.setQueryData(['players'], ['Karim']);
  signIn();
  expect(queryClient.getQueryData(['players'])).toEqual(['Karim']);
  currentSession().signIn(club.tokenFor('parent'), { id: 7 });
  expect(queryClient.getQueryData(['players'])).toBeUndefined();
});

test('neither an older profile nor an empty one replaces the newest', async () => {
  signIn();
  const before = asked();
  const release = hold(`GET ${PROFILE}`, { status: 200, body: { id: 2, city: 'Giza' } });
  const older = currentSession().refreshUser();
  await waitFor(() => expect(asked() - before).toBe(1));
  club.twist(`GET ${PROFILE}`, { status: 200, body: { id: 2, city: 'Cairo' }, times: 1 });
  await currentSession().refreshUser();
  release();
  await older;
  expect(currentSession().user).toMatchObject({ city: 'Cairo' });

  club.twist(`GET ${PROFILE}`, { status: 200, body: { message: '', data: null }, times: 1 });
  await currentSession().refreshUser();
  expect(currentSession().user).toMatchObject({ city: 'Cairo' });
});

test('a vault that refuses once keeps the session and opens it all the same', async () => {
  mockRefusals = 1;
  const token = signIn();
  await loadStoredAuth();
  mockRefusals = 1;
  await expect(loadStoredAuth()).resolves.toEqual({ token, user: { id: 2 } });
});

test('an expired session ends once, with one alert', async () => {
  const { result } = renderHook(useAuthStore, { wrapper: AuthProvider });
  act(() => void signIn());
  club.expire();
  ['profile', 'trusted-devices'].forEach((name) => apiClient(`/user-generals/${name}/`).catch(() => {}));
  await waitFor(() => expect(result.current.isAuthenticated).toBe(false));
  await quiet();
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
