import { currentSession } from '@/core/liveSession';
import { syncFcmToken } from '@/core/push';
import { fetchProfile } from '@/core/sessionCalls';

import { saveTrustedDeviceToken } from './device';
import type { SessionTokens } from './records';

/**
 * The one way into the app. `asker` is the token of the session that asked for this one: whoever signs out while
 * the answer is on its way stays signed out.
 */
export async function openSession(tokens: SessionTokens, asker = currentSession().token): Promise<void> {
  await saveTrustedDeviceToken(tokens.trustedDeviceToken);
  const profile = await fetchProfile(tokens.access).catch(() => null);
  const session = currentSession();
  if (session.token !== asker) return;
  session.signIn(tokens.access, profile);
  void syncFcmToken();
}
