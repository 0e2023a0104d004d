import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';

import { appStateChanged, beginLock, currentLock, watchLock } from '@/core/lock/liveLock';
import type { AppLockState } from '@/core/lock/liveLock';
import { onAppStateChange } from '@/platform/appState';

export { loadAppLockEnabled } from '@/core/lock/liveLock';
export type { AppLockState } from '@/core/lock/liveLock';

const AppLockContext = createContext<AppLockState>({
  enabled: false,
  locked: false,
  support: null,
  unlock: async () => 'unavailable',
  setEnabled: async () => false,
  lock: () => undefined,
});

interface Props {
  children: ReactNode;
  initialEnabled?: boolean;
}

/** Stands inside the session's provider, which tells whether somebody is signed in. */
export function AppLockProvider({ children, initialEnabled = false }: Props) {
  useState(() => beginLock(initialEnabled));
  const lock = useSyncExternalStore(watchLock, currentLock, currentLock);

  useLayoutEffect(() => {
    // Where Android had taken the window away, it has told already that the user is back.
    appStateChanged('active');
    return onAppStateChange(appStateChanged);
  }, []);

  return <AppLockContext value={lock}>{children}</AppLockContext>;
}

export function useAppLock(): AppLockState {
  return use(AppLockContext);
}
