import { ApiError } from '@/core/server/api';
import { asRecord, pickString } from '@/core/server/readers';

export const LOYALTY_GATE_REASONS = [
  'NO_CLUB',
  'PROGRAM_DISABLED',
  'INELIGIBLE_USER_TYPE',
  'MEMBERSHIP_REQUIRED',
  'MEMBERSHIP_UNRESOLVED',
  'MEMBERSHIP_LAPSED',
] as const;
export type LoyaltyGateReason = (typeof LOYALTY_GATE_REASONS)[number];

/** Whether the programme is closed to the user, and not merely out of reach. */
export function isLoyaltyGateError(failure: unknown): boolean {
  return failure instanceof ApiError && failure.status === 403;
}

/** Why it is closed, as far as the server says so in words that the app knows. */
export function gateReasonOf(failure: unknown): LoyaltyGateReason | null {
  const reason = loyaltyReason(failure);
  return LOYALTY_GATE_REASONS.find((known) => known === reason) ?? null;
}

export function loyaltyReason(failure: unknown): string | null {
  const body = failure instanceof ApiError ? asRecord(failure.body) : null;
  const keys = ['reason', 'code', 'reason_code', 'error_code'];
  return [body, body?.data, body?.errors].map((place) => pickString(place, keys)).find(Boolean) ?? null;
}
