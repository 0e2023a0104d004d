/*
 * Runs the code-entry hook under fake timers, with the verify and resend calls mocked, and checks
 * the state it returns. The tests type, submit and resend through one shared setup, let the mocks
 * reject with constructed errors, and move the clock by hand. They cover which challenge counts,
 * what a refusal does to the typed code, how expiry and cooldown run side by side, and which
 * sentence a failure shows.
 */
import '@/i18n/testing';

import { act, renderHook } from '@testing-library/react-native';

import { ApiError } from '@/core/server/api';

import { EMPTY_OTP_CHALLENGE } from '../session/records';
import type { OtpChallenge } from '../session/records';
import { useOtpChallenge } from './useOtpChallenge';

const challenge: OtpChallenge = {
  ...EMPTY_OTP_CHALLENGE,
  id: 'first',
  expiresIn: 59.6,
  attemptsRemaining: 3,
};
const refusal = (data: object, status = 400) => new ApiError('From the server', status, { data });

// The countdowns need both an interval and Date.now(), and the fake timers replace the two
// together.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(initial = challenge) {
  const verify = jest.fn<Promise<unknown>, [string, OtpChallenge]>().mockResolvedValue(null);
  const resend = jest.fn<Promise<OtpChallenge>, [OtpChallenge]>();
  const { result } = renderHook(() => useOtpChallenge(initial, verify, resend));
  const type = (text: string) => act(() => result.current.setCode(text));
  const submit = () => act(() => result.current.submit());
  return { result, verify, resend, type, submit };
}

test('after a resend the code is checked against the newest challenge', async () => {
  const { result, verify, resend, type, submit } = open();
  resend.mockResolvedValue({ ...challenge, id: 'second' });
  // 150 seconds are 2.5 minutes, which the message rounds to 3.
  verify.mockRejectedValueOnce(refusal({ code: 'otp_locked', lockout_seconds: 150 }));

  // The letter, the space and the dash drop out, the Arabic-Indic ٦ becomes 6, and the 7 is cut
  // off as a seventh digit.
  type('a12 34-5٦7');
  await submit();
  expect(verify).toHaveBeenCalledWith('123456', challenge);
  expect(result.current).toMatchObject({
    locked: true,
    error: 'Too many attempts. Try again in about 3 minutes.',
  });
  // The lock makes submit return before it reaches verify, so the count stays at 1.
  await submit();
  expect(verify).toHaveBeenCalledTimes(1);

  await act(() => result.current.resend());
  expect(result.current).toMatchObject({ locked: false, code: '', error: null });
  type('654321');
  await submit();
  expect(verify.mock.lastCall?.[1].id).toBe('second');
});

test('a wrong code is cleared, any other stays for another try', async () => {
  const { result, verify, type, submit } = open();
  verify.mockRejectedValueOnce(refusal({ code: 'otp_incorrect', attempts_remaining: 2 }));
  type('111111');
  await submit();
  expect(result.current).toMatchObject({ code: '', attemptsRemaining: 2 });

  // This refusal names no remaining attempts, so the 2 from the one before stays.
  verify.mockRejectedValueOnce(refusal({ code: 'otp_expired' }));
  type('222222');
  await submit();
  expect(result.current).toMatchObject({ code: '222222', complete: true, attemptsRemaining: 2 });
});

test('the waiting times go on while the phone sleeps', async () => {
  const { result, resend } = open({ ...challenge, resendAvailableIn: 70 });
  // Moving the clock fires no timer, as in sleep. The next tick then finds 29 + 1 = 30 seconds
  // gone: the expiry of 59.6, rounded to 60, has 30 left, and the cooldown of 70 has 40.
  jest.setSystemTime(Date.now() + 29_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toMatchObject({ secondsLeft: 30, resendIn: 40, stalled: false });
  // After 60 seconds the code is over while 10 seconds of the cooldown remain, which makes it
  // stalled.
  act(() => jest.advanceTimersByTime(30_000));
  expect(result.current).toMatchObject({ expired: true, stalled: true, canResend: false });
  act(() => jest.advanceTimersByTime(10_000));
  expect(result.current).toMatchObject({ expired: true, stalled: false, canResend: true });

  // The club refuses because a code is on its way: that one hasn't expired.
  const detail = { detail: 'Expected available in 42 seconds.' };
  // The 42 read from the text becomes the new cooldown, and the expiry is set to 0, which turns
  // off expired and stalled with it.
  resend.mockRejectedValueOnce(new ApiError('Throttled', 429, detail));
  await act(() => result.current.resend());
  expect(result.current).toMatchObject({
    resendIn: 42,
    stalled: false,
    error: 'Please wait 42 seconds before requesting another code.',
  });
});

test('nothing is said to have expired whose time the club hasn’t named', () => {
  // Having no seconds left isn't enough to be expired: a time above 0 must have been given first.
  const { result } = open({ ...EMPTY_OTP_CHALLENGE, resendAvailableIn: 30 });
  expect(result.current).toMatchObject({ expired: false, stalled: false, resendIn: 30 });
});

// The 20 seconds of lockout still read as 1 minute. The upper-case code matches no case, so the
// server's sentence is shown, while the text of a plain Error is kept from the user.
test.each([
  [new ApiError('English', 0, null), 'Couldn’t reach the server. Check your connection and try again.'],
  [refusal({ code: 'otp_incorrect', attempts_remaining: 1 }), "That code isn't right — 1 attempt left."],
  [refusal({ code: 'otp_locked', lockout_seconds: 20 }), 'Too many attempts. Try again in about 1 minute.'],
  [refusal({ code: 'resend_cooldown' }), 'Please wait before requesting another code.'],
  [refusal({ code: 'OTP_EXPIRED' }), 'From the server'],
  [new ApiError('', 400, {}), 'Something went wrong. Please try again.'],
  [new Error('internal'), 'Something went wrong. Please try again.'],
])('a failure is told in the user’s words', async (failure, text) => {
  const { result, verify, type, submit } = open();
  verify.mockRejectedValueOnce(failure);
  type('123456');
  await submit();
  expect(result.current.error).toBe(text);
});
