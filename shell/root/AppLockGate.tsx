import { useAppLock } from '@/core/appLock';
import { useAuthStore } from '@/core/session';
import { TopWindow } from '@/ui/base/TopWindow';

import AppLockScreen from './AppLockScreen';

/** Covers everything, open forms included, until the phone's owner has shown up. */
export function AppLockGate() {
  const { locked } = useAppLock();
  const { isAuthenticated } = useAuthStore();
  if (!locked || !isAuthenticated) return null;
  return (
    <TopWindow onClose={() => {}}>
      <AppLockScreen />
    </TopWindow>
  );
}
