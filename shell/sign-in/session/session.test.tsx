import '@/i18n/testing';

import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { accountOf, held, startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';
import * as config from '@/core/config';
import { currentSession } from '@/core/session/liveSession';
import { ChangeUnanswered } from '@/core/server/api';
import { queryClient } from '@/core/server/queryClient';

import { loadTrustedDeviceToken } from './device';
import * as mutations from './mutations';

// Without a navigator a screen is left when it is taken away.
jest.mock('expo-router', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});
jest.mock('@/platform/push', () => ({ connectPush: () => null }));
const mockSecrets = new Map<string, string>();
jest.mock('@/platform/secureStore', () => ({
  getSecret: async (key: string) => mockSecrets.get(key) ?? null,
  setSecret: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteSecret: async (key: string) => void mockSecrets.delete(key),
}));

let club: TestClub;

beforeAll(async () => {
  club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
});
afterEach(() => act(() => currentSession().signOut()));
afterAll(() => club.close());

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Runs one of the calls as a screen would. */
async function run<Input, Result>(
  use: () => { mutateAsync: (input: Input) => Promise<Result> },
  input: Input,
): Promise<Result> {
  const { result, unmount } = renderHook(use, { wrapper });
  try {
    return await act(() => result.current.mutateAsync(input));
  } finally {
    unmount();
  }
}

const login = () =>
  run(mutations.useOtpLogin, { mobile: accountOf('physiotherapist').mobile, password: 'Club1234' });

test('a device stays trusted over a sign-out, until a session comes without that trust', async () => {
  const first = await login();
  const challengeId = first.kind === 'challenge' ? first.challenge.id : '';
  await run(mutations.useVerifyLoginOtp, { challengeId, otp: '123456', trustDevice: true });
  expect(currentSession()).toMatchObject({ isAuthenticated: true, user: { first_name: 'Daniel' } });
  act(() => currentSession().signOut());

  await expect(login()).resolves.toMatchObject({ kind: 'tokens' });
  act(() => currentSession().signOut());
  await expect(loadTrustedDeviceToken()).resolves.toMatch(/^device-/);

  await run(mutations.useOtpLogin, { mobile: accountOf('coach').mobile, password: 'Club1234' });
  await expect(loadTrustedDeviceToken()).resolves.toBeNull();
});

test('a verified number without a session is a failure, not a way into an app where nothing works', async () => {
  club.twist('POST /user-generals/verify-otp/', { status: 200, body: { message: 'Verified.' }, times: 1 });
  const account = { mobile: accountOf('unverified').mobile, otp: '123456' };
  await expect(run(mutations.useVerifyAccount, account)).rejects.toMatchObject({
    message: 'Verification succeeded but no session was returned.',
    status: 200,
  });
  expect(currentSession().isAuthenticated).toBe(false);
});

const PROFILE = 'GET /user-generals/profile/';

test.each(['POST /user-generals/login/', PROFILE])(
  'who leaves the sign-in while %s is on its way isn’t signed in by it',
  async (call) => {
    const before = club.requests.length;
    const answer = held();
    club.twist(call, { after: answer.until, times: 1 });
    const { result, unmount } = renderHook(mutations.useOtpLogin, { wrapper });
    const credentials = { mobile: accountOf('coach').mobile, password: 'Club1234' };
    let login: Promise<unknown> | undefined;
    act(() => void (login = result.current.mutateAsync(credentials)));
    const path = call.split(' ')[1];
    await waitFor(() => expect(club.requests.slice(before).some((sent) => sent.path === path)).toBe(true));
    unmount();
    answer.release();
    await login;
    expect(currentSession().isAuthenticated).toBe(false);
  },
);

test('a new password opens a new session for the user who asked, and for nobody who has left', async () => {
  const { result } = renderHook(mutations.useChangePassword, { wrapper });
  const passwords = { oldPassword: 'Club1234', newPassword: 'Another1234' };
  const answer = { status: 200, body: { access: club.tokenFor('coach') } };
  club.twist('POST *', { ...answer, times: 1 });
  club.twist(PROFILE, { status: 500, times: 1 });
  currentSession().signIn(club.tokenFor('coach'), { id: 2, city: 'Cairo' });
  await act(() => result.current.mutateAsync(passwords));
  // Without the profile they are still who they were.
  expect(currentSession()).toMatchObject({ token: answer.body.access, user: { city: 'Cairo' } });

  const before = club.requests.length;
  const late = held();
  club.twist('POST *', { ...answer, after: late.until, times: 1 });
  act(() => result.current.mutate(passwords));
  await waitFor(() => expect(club.requests.length).toBe(before + 1));
  act(() => currentSession().signOut());
  late.release();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(currentSession().isAuthenticated).toBe(false);
});

test('what the answer to “Resend code” leaves out stays as it was', async () => {
  const twist = (body: object) => club.twist('POST *', { status: 200, body, times: 1 });
  const first = {
    challenge_id: 'a',
    channel: 'sms',
    destination: '+20 ••• 11',
    code_length: 4,
    expires_in: 300,
    alternate_channels: ['whatsapp', 'email'],
  };
  twist(first);
  const challenge = await run(mutations.useRequestPasswordReset, '+20');
  twist({ challenge_id: 'b' });
  await expect(run(mutations.useResendPasswordReset, challenge)).resolves.toEqual({
    ...challenge,
    id: 'b',
    expiresIn: 0,
  });
  twist({});
  await expect(
    run(mutations.useResendLoginOtp, { challenge, channel: 'email' as const }),
  ).resolves.toMatchObject({
    id: 'a',
    channel: 'email',
    destinationMasked: '',
    codeLength: 4,
    alternateChannels: ['whatsapp', 'sms'],
  });
});

test('a new password whose answer got lost may hold already, a sign-in doesn’t', async () => {
  club.twist('POST *', { status: 504, times: 2 });
  const confirmation = { resetToken: 'x', password: 'Another1234' };
  await expect(run(mutations.useConfirmPasswordReset, confirmation)).rejects.toBeInstanceOf(ChangeUnanswered);
  await expect(run(mutations.useRequestPasswordReset, '+20')).rejects.not.toBeInstanceOf(ChangeUnanswered);
});

test('a nervous thumb sends nothing twice', async () => {
  const { result } = renderHook(mutations.useRequestPasswordReset, { wrapper });
  const before = club.requests.length;
  const identifier = accountOf('coach').mobile;
  act(() => {
    result.current.mutate(identifier);
    result.current.mutate(identifier);
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(club.requests.length - before).toBe(1);
  result.current.mutate(identifier);
  await waitFor(() => expect(club.requests.length - before).toBe(2));
});
