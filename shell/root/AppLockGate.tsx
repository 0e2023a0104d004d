import { StyleSheet, View } from 'react-native';

import { useAppLock } from '@/core/lock/appLock';
import { useAuthStore } from '@/core/session/authStore';
import { authTheme } from '@/shell/sign-in/look/authTheme';
import { TopWindow } from '@/ui/base/TopWindow';

import AppLockScreen from './AppLockScreen';

/** Covers everything, open forms included, until the phone's owner has shown up. */
export function AppLockGate() {
  const { locked } = useAppLock();
  const { isAuthenticated } = useAuthStore();
  if (!locked || !isAuthenticated) return null;
  return (
    <>
      {/* The system may show the window a moment later. */}
      <View style={styles.cover} />
      <TopWindow onClose={() => {}}>
        <AppLockScreen />
      </TopWindow>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: authTheme.bg },
});
