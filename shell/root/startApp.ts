import { setAuthToken } from '@/core/server/api';
import { loadAppLockEnabled } from '@/core/lock/appLock';
import { loadStoredAuth } from '@/core/session/storedSession';
import type { StoredAuth } from '@/core/session/storedSession';
import { onUserChange } from '@/core/session/userChange';
import { startLanguage } from '@/i18n/startLanguage';
import { deleteSharedFiles } from '@/platform/shareFile';
import '@/platform/startPicture';
import type { Appearance } from '@/theme/brandTypes';
import { loadStoredAppearance } from '@/theme/storedAppearance';

import { loadAppFonts } from './loadAppFonts';

// They may be medical papers.
deleteSharedFiles();
onUserChange(deleteSharedFiles);

/** What the phone has kept for this start. */
export interface StartState {
  auth: StoredAuth | null;
  appearance: Appearance;
  lockEnabled: boolean;
}

/** Null means that the app is restarting in the other direction: draw nothing. */
async function startApp(): Promise<StartState | null> {
  const [session, appearance, spoken] = await Promise.all([
    loadSession(),
    loadStoredAppearance(),
    startLanguage(loadAppFonts),
  ]);
  return spoken ? { ...session, appearance: appearance ?? 'light' } : null;
}

async function loadSession() {
  const auth = await loadStoredAuth();
  // Before anything else can ask the server.
  setAuthToken(auth?.token ?? null);
  return { auth, lockEnabled: auth !== null && (await loadAppLockEnabled()) };
}

/** Only a browser can fail, when the connection breaks before its texts have come. */
async function untilItWorks<Result>(task: () => Promise<Result>): Promise<Result> {
  for (;;) {
    try {
      return await task();
    } catch (failure) {
      console.warn('The app could not start, and tries again', failure);
      await new Promise((resolve) => setTimeout(resolve, 1500));
    }
  }
}

/** Begins before anything is drawn, since the bundler has this module run first: see metro.config.js. */
export const start: { state?: StartState | null; finished: Promise<StartState | null> } = {
  finished: untilItWorks(startApp).then((state) => (start.state = state)),
};
