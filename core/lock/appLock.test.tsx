import { act, renderHook } from '@testing-library/react-native';

import { AppLockProvider, loadAppLockEnabled, useAppLock } from '@/core/lock/appLock';
import { currentSession } from '@/core/session/liveSession';
import { onAppStateChange } from '@/platform/appState';
import { checkBiometrics } from '@/platform/biometrics';
import { writeDocument } from '@/platform/documents';

const mockDocuments = new Map<string, string>();
jest.mock('@/platform/documents', () => ({
  readDocument: async (name: string) => mockDocuments.get(name) ?? null,
  writeDocument: async (name: string, text: string) => void mockDocuments.set(name, text),
  deleteDocument: async (name: string) => void mockDocuments.delete(name),
}));
jest.mock('@/platform/appState', () => ({ onAppStateChange: jest.fn(() => () => undefined) }));
jest.mock('@/platform/biometrics', () => ({
  hasBiometricHardware: async () => true,
  hasEnrolledBiometrics: async () => true,
  biometricMethods: async () => ['fingerprint', 'face'],
  checkBiometrics: jest.fn(),
}));

const answerWith = (code?: string) =>
  jest.mocked(checkBiometrics).mockResolvedValue(code ? { success: false, code } : { success: true });

/** The app as it starts with the lock on, or starts again after a crash. */
async function start() {
  const { result, unmount } = renderHook(useAppLock, {
    wrapper: ({ children }) => <AppLockProvider initialEnabled>{children}</AppLockProvider>,
  });
  await act(async () => undefined);
  return { lock: () => result.current, unmount };
}

async function leaveFor(milliseconds: number) {
  const report = jest.mocked(onAppStateChange).mock.lastCall?.[0];
  await act(async () => {
    report?.('background');
    jest.setSystemTime(Date.now() + milliseconds);
    report?.('active');
  });
}

beforeEach(async () => {
  jest.useFakeTimers();
  answerWith();
  currentSession().signIn('token');
});

test('a restored session starts locked, and a crash does not open it', async () => {
  const first = await start();
  expect(first.lock()).toMatchObject({
    enabled: true,
    locked: true,
    support: { usable: true, kind: 'face' },
  });
  first.unmount();
  const second = await start();
  expect(second.lock().locked).toBe(true);
  await act(() => second.lock().unlock());
  expect(second.lock().locked).toBe(false);
  second.unmount();
  expect((await start()).lock().locked).toBe(false);
});

test('an absence of more than two minutes locks, whenever it began', async () => {
  const { lock } = await start();
  jest.setSystemTime(Date.now() + 601);
  await leaveFor(120_000);
  expect(lock().locked).toBe(false);
  await leaveFor(120_001);
  expect(lock().locked).toBe(true);
  // Gone for the day in the moment after the unlock.
  await act(() => lock().unlock());
  await leaveFor(86_400_000);
  expect(lock().locked).toBe(true);
  // Somebody has set the clock back to the moment when the owner was there.
  await act(() => lock().unlock());
  await leaveFor(-3_600_000);
  expect(lock().locked).toBe(true);
});

test('an absence also locks where the system has taken the window away meanwhile', async () => {
  const { lock, unmount } = await start();
  await act(() => lock().unlock());
  jest.mocked(onAppStateChange).mock.lastCall?.[0]('background');
  unmount();
  jest.setSystemTime(Date.now() + 120_001);
  expect((await start()).lock().locked).toBe(true);
});

test('the system prompt itself is no absence', async () => {
  const { lock } = await start();
  await act(() => lock().unlock());
  await act(async () => lock().lock());
  jest.mocked(checkBiometrics).mockImplementationOnce(async () => {
    await leaveFor(300_000);
    return { success: true };
  });
  await act(() => lock().unlock());
  expect(lock().locked).toBe(false);
});

test.each([
  ['user_cancel', 'cancelled'],
  ['lockout', 'lockout'],
  ['timeout', 'failed'],
  ['not_enrolled', 'unavailable'],
])('a check that ends with %s gives %s and opens nothing', async (code, result) => {
  const { lock } = await start();
  await act(async () => lock().lock());
  answerWith(code);
  await act(async () => expect(await lock().unlock()).toBe(result));
  expect(lock()).toMatchObject({ enabled: true, locked: true });
});

test('signing out opens the lock; it stays on, except on a phone that can no longer open it', async () => {
  const { lock } = await start();
  await act(async () => lock().lock());
  answerWith('user_cancel');
  await act(() => lock().unlock());
  await act(async () => currentSession().signOut());
  expect(lock()).toMatchObject({ enabled: true, locked: false });
  await leaveFor(300_000);
  expect(lock().locked).toBe(false);

  await act(async () => currentSession().signIn('token'));
  await act(async () => lock().lock());
  answerWith('not_enrolled');
  await act(() => lock().unlock());
  await act(async () => currentSession().signOut());
  expect(lock()).toMatchObject({ enabled: false, locked: false });
  expect(await loadAppLockEnabled()).toBe(false);
});

test('the lock is turned on by its owner only, and off by anybody inside', async () => {
  const { lock } = await start();
  answerWith('user_cancel');
  await act(async () => expect(await lock().setEnabled(true)).toBe(false));
  expect(lock().enabled).toBe(false);
  answerWith();
  await act(async () => expect(await lock().setEnabled(true)).toBe(true));
  expect(lock()).toMatchObject({ enabled: true, locked: false });
  expect(await loadAppLockEnabled()).toBe(true);
  jest.mocked(checkBiometrics).mockClear();
  await act(async () => expect(await lock().setEnabled(false)).toBe(true));
  expect(checkBiometrics).not.toHaveBeenCalled();
  expect(await loadAppLockEnabled()).toBe(false);
});

test.each([
  ['1\n', true],
  ['true', false],
  ['', false],
])('a stored %j reads as %s', async (text, on) => {
  await writeDocument('app-lock', text);
  expect(await loadAppLockEnabled()).toBe(on);
});
