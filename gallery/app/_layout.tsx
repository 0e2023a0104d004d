import { QueryClientProvider } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { queryClient } from '@/core/server/queryClient';
import { LanguageProvider, useLanguageStore } from '@/i18n/languageStore';
import { isLayoutRTL } from '@/platform/layoutDirection';
import '@/platform/scripts';
import '@/platform/wayBack';
import { ThemeProvider, useThemeStore } from '@/theme/appearance';
import type { Appearance } from '@/theme/brandTypes';
import { Look } from '@/theme/compilerMemory';
import { BrandedAlertHost } from '@/ui/alerts/BrandedAlertHost';
import '@/ui/base/keyboardFocus';
import { KeyboardProvider } from '@/ui/screen/keyboard';
import { GlobalBusyIndicator } from '@/ui/state/GlobalBusyIndicator';

import { start } from '../start';

export default function GalleryLayout() {
  const [appearance, setAppearance] = useState<Appearance | null>(null);
  useEffect(() => void start().then(setAppearance), []);
  if (!appearance) return null;
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider initialAppearance={appearance}>
            <LanguageProvider>
              <Gallery />
            </LanguageProvider>
          </ThemeProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}

function Gallery() {
  const { appearance, theme } = useThemeStore();
  const { language } = useLanguageStore();
  // The browser takes the direction of logical styles from here; a phone has its own.
  const direction = { dir: isLayoutRTL() ? 'rtl' : 'ltr' };
  return (
    <Look value={`${appearance} ${language}`}>
      <View {...direction} style={StyleSheet.absoluteFill}>
        <Stack
          screenOptions={{ headerShown: false, contentStyle: { backgroundColor: theme.colors.canvas } }}
        />
        <GlobalBusyIndicator />
        <BrandedAlertHost />
      </View>
    </Look>
  );
}
