import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';

import { useMutationOnce } from '@/core/server/once';
import { sendOtp, verifyOtp } from '@/core/session/calls';

import * as calls from './calls';
import { getDeviceIdentity, loadTrustedDeviceToken } from './device';
import { openSession } from './openSession';
import type { Channel, OtpChallenge } from './records';

/** Sent again, a new password that was accepted would be reported as refused. */
const useCall = <Input, Result>(call: (input: Input) => Promise<Result>) =>
  useMutationOnce({ mutationFn: call, meta: { refetches: [] } });

/** Gives a call that opens a session the means to tell whether its user has left the screen since. */
function useEntry<Input, Result>(call: (input: Input, isWanted: () => boolean) => Promise<Result>) {
  const leavings = useRef(0);
  // By hand: another function would count as another visit, and the user as gone.
  const watch = useCallback(
    () => () => {
      leavings.current += 1;
    },
    [],
  );
  useFocusEffect(watch);
  return useCall((input: Input) => {
    const before = leavings.current;
    return call(input, () => leavings.current === before);
  });
}

interface Code {
  challengeId: string;
  otp: string;
}

interface NewPassword {
  resetToken: string;
  password: string;
}

export const useOtpLogin = () =>
  useEntry(async (payload: Record<string, string>, isWanted) => {
    const device = await getDeviceIdentity();
    const result = await calls.loginWithOtp(payload, device, await loadTrustedDeviceToken());
    if (result.kind === 'tokens') await openSession(result.tokens, isWanted);
    return result;
  });

export const useVerifyLoginOtp = () =>
  useEntry(async ({ challengeId, otp, trustDevice }: Code & { trustDevice: boolean }, isWanted) => {
    const device = await getDeviceIdentity();
    const tokens = await calls.verifyLoginOtp(challengeId, otp, device, trustDevice);
    await openSession(tokens, isWanted);
    return tokens;
  });

export const useResendLoginOtp = () =>
  useCall(({ challenge, channel, email }: { challenge: OtpChallenge; channel?: Channel; email?: string }) =>
    calls.resendLoginOtp(challenge, channel, email),
  );

export const useEnrollLoginOtp = () =>
  useCall(({ challengeId, email }: { challengeId: string; email: string }) =>
    calls.enrollLoginOtp(challengeId, email),
  );

export const useRequestAccountVerification = () => useCall((mobile: string) => sendOtp({ mobile }));

export const useVerifyAccount = () =>
  useEntry(async (account: { mobile: string; otp: string }, isWanted) => {
    const answer = await verifyOtp({ ...account });
    await openSession({ ...calls.sessionIn(answer), trustedDeviceToken: null }, isWanted);
    return answer;
  });

export const useRequestPasswordReset = () => useCall(calls.requestPasswordReset);
export const useVerifyPasswordReset = () =>
  useCall(({ challengeId, otp }: Code) => calls.verifyPasswordReset(challengeId, otp));
export const useResendPasswordReset = () => useCall(calls.resendPasswordReset);
export const useConfirmPasswordReset = () =>
  useCall(({ resetToken, password }: NewPassword) => calls.confirmPasswordReset(resetToken, password));

export const useRequestActivation = () => useCall(calls.requestActivation);
export const useVerifyActivation = () =>
  useCall(({ challengeId, otp }: Code) => calls.verifyActivation(challengeId, otp));
export const useResendActivation = () => useCall(calls.resendActivation);
export const useConfirmActivation = () =>
  useCall(({ resetToken, password }: NewPassword) => calls.confirmActivation(resetToken, password));

export const useChangePassword = () =>
  useCall(async ({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }) => {
    const result = await calls.changePassword(oldPassword, newPassword);
    if (result.kind === 'changed' && result.tokens) await openSession(result.tokens);
    return result;
  });

export const useVerifyChangePassword = () =>
  useCall(async ({ challengeId, otp }: Code) => {
    const result = await calls.verifyChangePassword(challengeId, otp);
    if (result.tokens) await openSession(result.tokens);
    return result;
  });

export const useResendChangePassword = () => useCall(calls.resendChangePassword);
