import { ApiError } from '@/core/server/api';
import { secondsToWait } from '@/core/server/errorMessage';
import { asRecord, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';

export const OTP_ERROR_CODES = [
  'otp_incorrect',
  'otp_expired',
  'otp_locked',
  'resend_cooldown',
  'invalid_challenge',
  'activation_required',
  'weak_password',
  'password_mismatch',
  'invalid_password',
] as const;

export type OtpErrorCode = (typeof OTP_ERROR_CODES)[number];

const bodyOf = (error: unknown) => (error instanceof ApiError ? asRecord(error.body) : null);

/** Why the server refused, when it says so in a word that the app knows. */
export function otpErrorCode(error: unknown): OtpErrorCode | null {
  const body = bodyOf(error);
  const code = pickString(body?.data, ['code']) || pickString(body, ['code']);
  return OTP_ERROR_CODES.find((known) => known === code) ?? null;
}

export function otpErrorNumber(error: unknown, keys: Keys): number | null {
  const body = bodyOf(error);
  return pickNumberOrNull(body?.data, keys) ?? pickNumberOrNull(body, keys);
}

/** How many seconds the server wants to wait before it sends another code. */
export function throttleSeconds(error: unknown): number | null {
  const keys = ['resend_available_in', 'lockout_seconds', 'retry_after'];
  return otpErrorNumber(error, keys) ?? secondsToWait(error);
}
