import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';

import '@/platform/scripts';
import '@/platform/wayBack';
import { whenIdle } from '@/platform/whenIdle';
import { themedStyleSheet } from '@/theme';
import { ErrorBoundary } from '@/ui/state/ErrorBoundary';

import { Providers } from './Providers';
import { loadTheRest, startApp } from './startApp';
import type { StartState } from './startApp';
import { ThemedChrome } from './ThemedChrome';

// The phone's own start picture stays until there is something to see.
void preventAutoHideAsync();

export function RootLayout() {
  const [start, setStart] = useState<StartState | null>(null);
  useEffect(() => {
    void untilItWorks(startApp).then((state) => {
      // Who is known gets home as soon as can be. What a visitor sees is drawn in steps, so that the browser can answer.
      if (state?.auth) setStart(state);
      else startTransition(() => setStart(state));
    });
  }, []);
  useEffect(() => {
    if (!start) return;
    void hideAsync();
    whenIdle(loadTheRest);
  }, [start]);

  if (!start) return <View style={styles.blank} />;
  return (
    <ErrorBoundary label="providers">
      <Providers
        initialAuth={start.auth}
        initialAppearance={start.appearance}
        lockEnabled={start.lockEnabled}
      >
        <ThemedChrome />
      </Providers>
    </ErrorBoundary>
  );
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

const styles = themedStyleSheet((palette) => ({
  blank: { flex: 1, backgroundColor: palette.canvas },
}));
