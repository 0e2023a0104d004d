import { QueryClientProvider } from '@tanstack/react-query';
import { loadAsync } from 'expo-font';
import { Stack, useRouter, useSegments } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setAuthToken } from '@/core/api';
import { queryClient } from '@/core/queryClient';
import { AuthProvider, useAuthStore } from '@/core/session';
import { loadStoredAuth } from '@/core/storedSession';
import type { StoredAuth } from '@/core/storedSession';
import { LanguageProvider } from '@/i18n/languageStore';
import { startLanguage } from '@/i18n/startLanguage';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { ThemeProvider } from '@/theme/appearance';
import { activeFontFiles } from '@/theme/brands';
import { BrandedAlertHost } from '@/ui/alerts/BrandedAlertHost';
import { iconFont } from '@/ui/base/Icon';
import { KeyboardProvider } from '@/ui/screen/keyboard';

async function start(): Promise<{ auth: StoredAuth | null } | null> {
  if (!(await startLanguage())) return null;
  const [auth] = await Promise.all([loadStoredAuth(), loadAsync({ ...activeFontFiles(), ...iconFont })]);
  setAuthToken(auth?.token ?? null);
  return { auth };
}

export default function RootLayout() {
  const [ready, setReady] = useState<{ auth: StoredAuth | null } | null>(null);
  useEffect(() => void start().then(setReady), []);
  if (!ready) return null;
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider>
            <LanguageProvider>
              <AuthProvider initialToken={ready.auth?.token} initialUser={ready.auth?.user}>
                <Navigator />
              </AuthProvider>
            </LanguageProvider>
          </ThemeProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}

function Navigator() {
  const { isAuthenticated } = useAuthStore();
  const [place] = useSegments();
  const router = useRouter();
  useEffect(() => {
    if (!isAuthenticated && place !== '(auth)') router.replace('/(auth)/landing');
    if (isAuthenticated && place === '(auth)') router.replace('/');
  }, [isAuthenticated, place, router]);
  const direction = { dir: isLayoutRTL() ? 'rtl' : 'ltr' };
  return (
    <View {...direction} style={StyleSheet.absoluteFill}>
      <Stack screenOptions={{ headerShown: false }} />
      <BrandedAlertHost />
    </View>
  );
}
