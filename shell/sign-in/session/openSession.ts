import { syncFcmToken } from '@/core/server/push';
import { fetchProfile } from '@/core/session/calls';
import { currentSession } from '@/core/session/liveSession';
import { whileUserStays } from '@/core/session/userChange';

import { saveTrustedDeviceToken } from './device';
import type { SessionTokens } from './records';

/** The one way into the app. Nobody is led in who has meanwhile left the screen that asked for it. */
export async function openSession(tokens: SessionTokens, isWanted = () => true): Promise<void> {
  if (!isWanted()) return;
  await whileUserStays(saveTrustedDeviceToken(tokens.trustedDeviceToken));
  const session = currentSession();
  if (session.isAuthenticated) {
    // A new password: the old token may be refused from now on, and a refusal would end the session.
    session.signIn(tokens.access, session.user);
    await session.refreshUser();
  } else {
    const profile = await whileUserStays(fetchProfile(tokens.access).catch(() => null));
    if (!isWanted()) return;
    session.signIn(tokens.access, profile);
  }
  void syncFcmToken();
}
