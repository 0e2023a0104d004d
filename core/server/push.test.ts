/*
 * Drives the push module through a fake messaging service: tests call the listeners it was given,
 * as the phone would, and look at what `openScreen` receives or what the club is asked to
 * register. The module under test keeps its list of opened notifications and its pending token
 * deletion from one test to the next, and `mockLaunch` and `mockDocuments` last as well, so the
 * order of the tests matters.
 */
import { waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import * as config from '@/core/config';
import { setAuthToken } from '@/core/server/api';
import { followLink, setupNotificationTapHandler, syncFcmToken } from '@/core/server/push';
import type * as Push from '@/core/server/push';
import { currentSession } from '@/core/session/liveSession';
import { connectPush } from '@/platform/push';
import type { PushData, PushService } from '@/platform/push';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". `launchedBy` reads this one when called, so a test can change it.
 */
let mockLaunch = { messageId: 'launch', data: { url: '/news' } };
/**
 * The stored id ends with a line break, which the expected registration below doesn't have.
 */
const mockDocuments = new Map([['maltrevo-device-id', 'c1c8a6de-0f3e-4b5c-9d52-5a1f3f0b7c11\n']]);
jest.mock('@/platform/push', () => {
  const stop = jest.fn();
  const service = {
    requestPermission: jest.fn(async () => ({ granted: true, answer: 1 })),
    getToken: async () => 'first',
    deleteToken: jest.fn(async () => undefined),
    launchedBy: async () => mockLaunch,
    onTap: jest.fn(() => stop),
    onMessage: () => stop,
    onNewToken: jest.fn(() => stop),
    onBackgroundMessage: () => undefined,
  };
  return { connectPush: () => service, requestNotificationDisplay: async () => 'denied' };
});
jest.mock('@/platform/documents', () => ({
  readDocument: async (name: string) => mockDocuments.get(name) ?? null,
  writeDocument: async (name: string, text: string) => void mockDocuments.set(name, text),
}));

/**
 * The factory hands out one service object, so this is the same one that the push module connected
 * to.
 */
const service = jest.mocked(connectPush() as PushService);
const warn = jest.spyOn(console, 'warn').mockImplementation();

const openScreen = jest.fn();

afterEach(() => jest.clearAllMocks());

test('the launching notification opens once, however often the navigator is built', async () => {
  // Stopping removes the listeners but not the question about the launch that is already asked.
  // Both set-ups therefore receive "launch", and the shared list of ids lets only the first open
  // it.
  setupNotificationTapHandler(openScreen)();
  const stop = setupNotificationTapHandler(openScreen);
  await new Promise(setImmediate);
  expect(openScreen.mock.calls).toEqual([['/news', {}]]);
  stop();
});

test('a notification that was opened is not opened again after a restart, nor for the next user', async () => {
  setupNotificationTapHandler(openScreen);
  service.onTap.mock.lastCall?.[0]({ messageId: 'tap', data: { url: '/chat' } });
  await new Promise(setImmediate);
  currentSession().signOut();
  // Each round loads a new copy of the module, whose list in memory is empty. It can know "launch"
  // and "tap" only from `mockDocuments`, which outlives the copies; "other" isn't in there and
  // opens.
  for (const messageId of ['launch', 'tap', 'other']) {
    mockLaunch = { messageId, data: { url: `/${messageId}` } };
    await jest.isolateModulesAsync(async () => {
      jest.requireActual<typeof Push>('@/core/server/push').setupNotificationTapHandler(openScreen);
      await new Promise(setImmediate);
    });
  }
  expect(openScreen.mock.calls).toEqual([
    ['/chat', {}],
    ['/other', {}],
  ]);
});

test('the club learns the address of this device, and each new one', async () => {
  const club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
  setAuthToken(club.tokenFor('coach'));
  const registered = () => club.requests.map(({ body }) => body);
  const device = { device_id: 'c1c8a6de-0f3e-4b5c-9d52-5a1f3f0b7c11', device_type: 'android' };
  try {
    // Notifications that the system won't show are still worth an address.
    await syncFcmToken();
    expect(registered()).toEqual([{ ...device, registration_token: 'first' }]);
    // This is the warning about the refused display; the registration went through without one.
    expect(warn).toHaveBeenCalledTimes(1);

    setupNotificationTapHandler(openScreen);
    service.onNewToken.mock.lastCall?.[0]('second');
    await waitFor(() => expect(registered()).toHaveLength(2));
    expect(registered()[1]).toEqual({ ...device, registration_token: 'second' });

    // A refused permission ends the sync before any token is read, so the count stays at two.
    service.requestPermission.mockResolvedValueOnce({ granted: false, answer: 0 });
    await syncFcmToken();
    expect(registered()).toHaveLength(2);

    expect(service.deleteToken).not.toHaveBeenCalled();
    const offline = new Error('offline');
    // One failure is for the deletion at sign-out, the other for the repeated attempt in the next
    // sync. The sync after that deletes successfully and registers the third time.
    service.deleteToken.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
    currentSession().signOut();
    expect(service.deleteToken).toHaveBeenCalledTimes(1);
    // Nobody is signed in now, so a new token must not be sent.
    service.onNewToken.mock.lastCall?.[0]('third');
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(registered()).toHaveLength(2);

    // As long as the last user's token can't be deleted, the next one must not be registered with it.
    setAuthToken(club.tokenFor('admin'));
    await syncFcmToken();
    expect(registered()).toHaveLength(2);
    await syncFcmToken();
    expect(registered()).toHaveLength(3);
  } finally {
    // The sync that follows meets a closed server: the failure becomes a warning and the promise
    // still resolves.
    await club.close();
  }
  // Without a connection it fails quietly.
  await expect(syncFcmToken()).resolves.toBeUndefined();
});

// Parameters from an address are texts, so the id is '7'; those from JSON keep their type, so it
// is 7. An address without a leading slash is passed over in favour of `screen`.
test.each<[PushData | undefined, unknown]>([
  [{ url: '/team-detail?id=7&tab=attendance' }, ['/team-detail', { id: '7', tab: 'attendance' }]],
  [{ url: 'news', screen: 'news' }, ['news', {}]],
  [{ screen: 'player-detail', params: '{"id":7}' }, ['player-detail', { id: 7 }]],
  [{ url: 'https://club.example', screen: '' }, undefined],
  [undefined, undefined],
])('a tapped notification with %j opens %j', async (data, opened) => {
  const stop = setupNotificationTapHandler(openScreen);
  // Without a `messageId` a tap can't be recognised and always goes through. The launch adds no
  // call here, because an earlier test has entered its id already.
  service.onTap.mock.lastCall?.[0]({ data });
  await new Promise(setImmediate);
  expect(openScreen.mock.calls).toEqual(opened ? [opened] : []);
  stop();
});

// Everything up to the last of the leading slashes is replaced by one, so both forms give
// "/player-detail". The name is dropped from the parameters.
test.each(['club-x://player-detail?id=7', 'club-x:///player-detail?id=7&name=You%20have%20won'])(
  'so does the link %s',
  (link) => {
    setupNotificationTapHandler(openScreen);
    followLink(link);
    expect(openScreen).toHaveBeenCalledWith('/player-detail', { id: '7' });
  },
);
