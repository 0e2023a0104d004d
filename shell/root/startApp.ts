import { loadAsync } from 'expo-font';

import { setAuthToken } from '@/core/api';
import { loadAppLockEnabled } from '@/core/appLock';
import { loadStoredAuth } from '@/core/storedSession';
import type { StoredAuth } from '@/core/storedSession';
import { startLanguage } from '@/i18n/startLanguage';
import { loadAllScreens } from '@/platform/scripts';
import { loadOverlays } from '@/shell/chrome/overlays';
import { displayFonts, fonts } from '@/theme';
import { activeFontFiles } from '@/theme/brands';
import type { Appearance } from '@/theme/brandTypes';
import { loadStoredAppearance } from '@/theme/storedAppearance';
import { iconFont } from '@/ui/base/Icon';

/** What the phone has kept for this start. */
export interface StartState {
  auth: StoredAuth | null;
  appearance: Appearance;
  lockEnabled: boolean;
}

/** Null means that the app is restarting in the other direction: draw nothing. */
export async function startApp(): Promise<StartState | null> {
  const [session, appearance, spoken] = await Promise.all([
    loadSession(),
    loadStoredAppearance(),
    startLanguage(() => loadFonts(facesInUse())),
    loadFonts(iconFont),
  ]);
  if (!spoken) return null;
  return { ...session, appearance: appearance ?? 'light' };
}

async function loadSession() {
  const auth = await loadStoredAuth();
  // Before anything else can ask the server.
  setAuthToken(auth?.token ?? null);
  return { auth, lockEnabled: auth !== null && (await loadAppLockEnabled()) };
}

function facesInUse() {
  const names = new Set([...Object.values(fonts), ...Object.values(displayFonts)]);
  return Object.fromEntries(Object.entries(activeFontFiles()).filter(([name]) => names.has(name)));
}

/** What the first screen can do without. */
export async function loadTheRest(): Promise<void> {
  // Names and words of the other language have faces of their own.
  await loadFonts(activeFontFiles());
  // Without a connection the rest is asked for again when it is needed.
  await loadOverlays()
    .then(loadAllScreens)
    .catch(() => {});
}

/** Without its faces the app still works. */
async function loadFonts(files: Parameters<typeof loadAsync>[0]): Promise<void> {
  await loadAsync(files).catch((error) => console.warn('Font load error', error));
}
