import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';

export type Channel = 'sms' | 'whatsapp' | 'email';

/** A one-time code that the server has sent and now waits for. */
export interface OtpChallenge {
  id: string;
  channel: Channel;
  destinationMasked: string;
  codeLength: number;
  /** In seconds, like `resendAvailableIn`; 0 when the server doesn't say. */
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

export const EMPTY_OTP_CHALLENGE: OtpChallenge = {
  id: '',
  channel: 'sms',
  destinationMasked: '',
  codeLength: 6,
  expiresIn: 0,
  resendAvailableIn: 0,
  attemptsRemaining: 0,
  alternateChannels: [],
  trustDeviceAvailable: false,
  trustDeviceDays: 0,
  enrollmentRequired: false,
  message: '',
  policy: null,
};

/** What an answer leaves out is as in `before`, but for what each new code begins anew. */
export function toChallenge(
  answer: JsonRecord,
  before: OtpChallenge = { ...EMPTY_OTP_CHALLENGE, channel: 'email' },
): OtpChallenge {
  const others = answer.alternate_channels;
  const trusts = answer.trust_device_available;
  return {
    id: pickId(answer, ['challenge_id', 'id'], before.id),
    channel: answer.channel == null ? before.channel : toChannel(answer.channel),
    destinationMasked: pickString(answer, ['destination_masked', 'destination'], before.destinationMasked),
    codeLength: pickNumber(answer, ['code_length'], before.codeLength),
    expiresIn: pickNumber(answer, ['expires_in']),
    resendAvailableIn: pickNumber(answer, ['resend_available_in']),
    attemptsRemaining: pickNumber(answer, ['attempts_remaining']),
    alternateChannels: Array.isArray(others)
      ? others.filter((name) => typeof name === 'string').map(toChannel)
      : before.alternateChannels,
    trustDeviceAvailable: trusts === undefined ? before.trustDeviceAvailable : trusts === true,
    trustDeviceDays: pickNumber(answer, ['trust_device_days'], before.trustDeviceDays),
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
