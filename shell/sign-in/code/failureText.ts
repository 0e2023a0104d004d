/*
 * Turns a caught error of unknown type into one translated sentence for the screen. The variant
 * for one-time codes settles the offline case first, then picks by the server's error code, and
 * hands whatever it has no sentence for to the general one.
 */
import { ApiError, ChangeUnanswered } from '@/core/server/api';
import type { Translate } from '@/i18n/translator';
import { failureMessage, isOffline } from '@/ui/state/apiErrorText';

import { otpErrorCode, otpErrorNumber, throttleSeconds } from '../session/codeErrors';

/** What to tell somebody whose call has failed: mostly what the server says. */
export function failureText(error: unknown, t: Translate): string {
  return error instanceof ApiError ? failureMessage(error, t) : t('auth.genericError');
}

/** The same for a one-time code, where the app knows more than the server's sentence. */
export function codeFailureText(error: unknown, t: Translate): string {
  // A ChangeUnanswered goes on to the code and throttle checks below, even when it counts as
  // offline.
  if (isOffline(error) && !(error instanceof ChangeUnanswered)) return t('errors.offlineBody');
  const wait = throttleSeconds(error);

  switch (otpErrorCode(error)) {
    case 'otp_incorrect': {
      const count = otpErrorNumber(error, ['attempts_remaining']);
      if (count === null) return t('auth.otp.error.incorrect');
      return t('auth.otp.error.incorrectWithAttempts', { count });
    }
    case 'otp_expired':
      return t('auth.otp.error.expired');
    case 'otp_locked': {
      const seconds = otpErrorNumber(error, ['lockout_seconds']);
      if (seconds === null) return t('auth.otp.error.locked');
      // 150 seconds give 2.5, rounded to 3 minutes; 20 seconds round to 0 and are raised to 1.
      const minutes = Math.max(1, Math.round(seconds / 60));
      return t('auth.otp.error.lockedFor', { count: minutes, minutes });
    }
    case 'resend_cooldown':
      if (wait === null) return t('auth.otp.error.cooldown');
      break;
    case 'invalid_challenge':
      return t('auth.otp.error.invalidChallenge');
  }
  // A throttled request whose code has no case above ends here too, with its seconds.
  return wait === null ? failureText(error, t) : t('auth.otp.error.cooldownFor', { count: wait });
}
