import { apiClient } from '@/core/server/api';
import { asRecord, pickArray } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { readUserId } from '@/core/session/identity';
import { translator } from '@/i18n/translator';

/** The signed-in user's profile, every member as the server sent it; only the permissions are tidied. */
export type SessionUser = JsonRecord;

export async function sendOtp(body: JsonRecord): Promise<void> {
  await apiClient('/user-generals/send-otp/', { method: 'POST', onlyAsks: true, body: JSON.stringify(body) });
}

/** The record that carries the new session's tokens. */
export async function verifyOtp(body: JsonRecord): Promise<JsonRecord> {
  const answer = await apiClient('/user-generals/verify-otp/', {
    method: 'POST',
    onlyAsks: true,
    body: JSON.stringify(body),
  });
  const data = asRecord(asRecord(answer)?.data);
  return data?.access ? data : filledRecord(answer);
}

/**
 * Asks with a token of its own: a session that is being opened isn't the client's yet. An answer that names nobody is a
 * failure: it would open the home of those without a role, which is an administrator's.
 */
export async function fetchProfile(token: string): Promise<SessionUser> {
  const answer = await apiClient('/user-generals/profile/', {
    headers: { Authorization: `Bearer ${token}` },
  });
  const profile = filledRecord(asRecord(answer)?.data ?? answer);
  if (readUserId(profile) === null) throw new Error(translator.t('failures.emptyAnswer'));
  return { ...profile, allowed_features: normalizeAllowedFeatures(profile.allowed_features) };
}

export function normalizeAllowedFeatures(value: unknown): string[] {
  const names = pickArray(value, ['allowed_features']).flatMap((name) =>
    typeof name === 'string' ? name.trim() : [],
  );
  return [...new Set(names)].filter(Boolean);
}

function filledRecord(answer: unknown): JsonRecord {
  const record = asRecord(answer);
  if (!record) throw new Error(translator.t('failures.emptyAnswer'));
  return record;
}
