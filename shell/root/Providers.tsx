import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { AppLockProvider } from '@/core/lock/appLock';
import { queryClient } from '@/core/server/queryClient';
import { AuthProvider } from '@/core/session/authStore';
import type { StoredAuth } from '@/core/session/storedSession';
import { LanguageProvider } from '@/i18n/languageStore';
import { ThemeProvider } from '@/theme/appearance';
import type { Appearance } from '@/theme/brandTypes';
import { KeyboardProvider } from '@/ui/screen/keyboard';

interface Props {
  initialAuth: StoredAuth | null;
  initialAppearance: Appearance;
  lockEnabled: boolean;
  children: ReactNode;
}

/** What every screen may ask for. The router itself brings the safe areas. */
export function Providers({ initialAuth, initialAppearance, lockEnabled, children }: Props) {
  return (
    <KeyboardProvider>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider initialAppearance={initialAppearance}>
          <AuthProvider initialToken={initialAuth?.token} initialUser={initialAuth?.user}>
            <AppLockProvider initialEnabled={lockEnabled}>
              <LanguageProvider>{children}</LanguageProvider>
            </AppLockProvider>
          </AuthProvider>
        </ThemeProvider>
      </QueryClientProvider>
    </KeyboardProvider>
  );
}
