import { useRef, useState } from 'react';

import { typedDigits } from '@/core/words/digits';
import { useTranslation } from '@/i18n/useTranslation';

import { otpErrorCode, otpErrorNumber, throttleSeconds } from '../session/codeErrors';
import type { OtpChallenge } from '../session/records';
import { codeFailureText } from './failureText';
import { useSecondsLeft } from './useSecondsLeft';

export interface OtpChallengeState {
  /** The newest one: after a resend only its code counts. */
  challenge: OtpChallenge;
  code: string;
  setCode: (text: string) => void;
  complete: boolean;
  secondsLeft: number;
  /** Only a time that the server has named can be over. */
  expired: boolean;
  resendIn: number;
  canResend: boolean;
  /** The code has expired, and it is too early for another one. */
  stalled: boolean;
  attemptsRemaining: number;
  error: string | null;
  clearError: () => void;
  /** Shows a failure of something that the screen did for the code. */
  showFailure: (error: unknown) => void;
  /** Too many wrong codes: only another code opens the entry again. */
  locked: boolean;
  verifying: boolean;
  resending: boolean;
  submit: () => Promise<void>;
  resend: () => Promise<void>;
}

const entryFor = (initial: OtpChallenge, challenge = initial) => ({
  initial,
  challenge,
  attempts: challenge.attemptsRemaining,
  code: '',
  error: null as string | null,
  locked: false,
  expiry: { seconds: challenge.expiresIn },
  cooldown: { seconds: challenge.resendAvailableIn },
});

/**
 * Everything about the entry of a one-time code but its looks. `onVerify` resolves when the code was accepted,
 * `onResend` with the new challenge; both get the challenge that counts at that moment.
 */
export function useOtpChallenge(
  initial: OtpChallenge,
  onVerify: (code: string, challenge: OtpChallenge) => Promise<unknown>,
  onResend: (challenge: OtpChallenge) => Promise<OtpChallenge>,
): OtpChallengeState {
  const { t } = useTranslation();
  const [entry, setEntry] = useState(() => entryFor(initial));
  const [verifying, setVerifying] = useState(false);
  const [resending, setResending] = useState(false);
  const running = useRef({ verify: false, resend: false });
  const secondsLeft = useSecondsLeft(entry.expiry);
  const resendIn = useSecondsLeft(entry.cooldown);

  if (entry.initial !== initial) setEntry(entryFor(initial));

  const { challenge, code, locked } = entry;
  // What belongs to a code that has been replaced meanwhile changes nothing.
  const change = (changes: Partial<typeof entry>) =>
    setEntry((now) => (now.challenge === challenge ? { ...now, ...changes } : now));
  const expired = entry.expiry.seconds > 0 && secondsLeft <= 0;
  const complete = code.length === challenge.codeLength;

  const showFailure = (error: unknown) => {
    const wait = throttleSeconds(error);
    // Who has to wait was sent a code just now, though its answer may have got lost.
    const waiting = wait !== null && { cooldown: { seconds: wait }, expiry: { seconds: 0 } };
    change({ error: codeFailureText(error, t), ...waiting });
  };

  const submit = async () => {
    if (running.current.verify || locked || !complete) return;
    running.current.verify = true;
    setVerifying(true);
    change({ error: null });
    try {
      await onVerify(code, challenge);
    } catch (error) {
      const reason = otpErrorCode(error);
      const attempts = otpErrorNumber(error, ['attempts_remaining']);
      change({
        error: codeFailureText(error, t),
        ...(reason === 'otp_locked' && { locked: true }),
        ...(reason === 'otp_incorrect' && { code: '' }),
        ...(attempts !== null && { attempts }),
      });
    }
    running.current.verify = false;
    setVerifying(false);
  };

  const resend = async () => {
    if (running.current.resend || resendIn > 0) return;
    running.current.resend = true;
    setResending(true);
    change({ error: null });
    try {
      const next = await onResend(challenge);
      change(entryFor(initial, next));
    } catch (error) {
      showFailure(error);
    }
    running.current.resend = false;
    setResending(false);
  };

  return {
    challenge,
    code,
    setCode: (text) => change({ code: typedDigits(text, challenge.codeLength), error: null }),
    complete,
    secondsLeft,
    expired,
    resendIn,
    canResend: resendIn <= 0 && !resending,
    stalled: expired && resendIn > 0,
    attemptsRemaining: entry.attempts,
    error: entry.error,
    clearError: () => change({ error: null }),
    showFailure,
    locked,
    verifying,
    resending,
    submit,
    resend,
  };
}
