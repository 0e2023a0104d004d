import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';

export type Channel = 'sms' | 'whatsapp' | 'email';

/** A one-time code that the server has sent and now waits for. */
export interface OtpChallenge {
  id: string;
  channel: Channel;
  destinationMasked: string;
  codeLength: number;
  /** In seconds, like `resendAvailableIn`. */
  expiresIn: number;
  resendAvailableIn: number;
  attemptsRemaining: number;
  alternateChannels: Channel[];
  trustDeviceAvailable: boolean;
  trustDeviceDays: number;
  /** There is no address yet that a code could be sent to. */
  enrollmentRequired: boolean;
  message: string;
  policy: PasswordPolicy | null;
}

export interface PasswordPolicy {
  minLength: number;
  requireUppercase: boolean;
  requireLowercase: boolean;
  requireDigit: boolean;
  requireSpecial: boolean;
}

/** The right to set a new password, earned with a code. */
export interface OtpGrant {
  resetToken: string;
  expiresIn: number;
  policy: PasswordPolicy | null;
}

export interface SessionTokens {
  access: string;
  refresh: string;
  trustedDeviceToken: string | null;
}

export const EMPTY_OTP_CHALLENGE: OtpChallenge = { ...toChallenge({}), channel: 'sms' };

export function toChallenge(answer: JsonRecord, fallbackId = ''): OtpChallenge {
  const others = answer.alternate_channels;
  return {
    id: pickId(answer, ['challenge_id', 'id'], fallbackId),
    channel: toChannel(answer.channel),
    destinationMasked: pickString(answer, ['destination_masked', 'destination']),
    codeLength: pickNumber(answer, ['code_length'], 6),
    expiresIn: pickNumber(answer, ['expires_in']),
    resendAvailableIn: pickNumber(answer, ['resend_available_in']),
    attemptsRemaining: pickNumber(answer, ['attempts_remaining']),
    alternateChannels: Array.isArray(others)
      ? others.filter((name) => typeof name === 'string').map(toChannel)
      : [],
    trustDeviceAvailable: answer.trust_device_available === true,
    trustDeviceDays: pickNumber(answer, ['trust_device_days']),
    enrollmentRequired: answer.enrollment_required === true,
    message: pickString(answer, ['message']),
    policy: toPolicy(answer.password_policy),
  };
}

function toChannel(value: unknown): Channel {
  const name = typeof value === 'string' ? value.trim().toLowerCase() : '';
  return name === 'sms' || name === 'whatsapp' ? name : 'email';
}

function toPolicy(value: unknown): PasswordPolicy | null {
  const policy = asRecord(value);
  return (
    policy && {
      minLength: pickNumber(policy, ['min_length'], 8),
      requireUppercase: policy.require_uppercase === true,
      requireLowercase: policy.require_lowercase === true,
      requireDigit: policy.require_digit === true,
      requireSpecial: policy.require_special === true,
    }
  );
}

export function toGrant(answer: JsonRecord): OtpGrant {
  return {
    resetToken: pickString(answer, ['reset_token', 'token', 'access']),
    expiresIn: pickNumber(answer, ['expires_in']),
    policy: toPolicy(answer.password_policy),
  };
}

/** Null when the answer opens no session. */
export function toTokens(answer: JsonRecord): SessionTokens | null {
  const access = pickString(answer, ['access']);
  if (!access) return null;
  return {
    access,
    refresh: pickString(answer, ['refresh']),
    trustedDeviceToken: pickString(answer, ['trusted_device_token']) || null,
  };
}
