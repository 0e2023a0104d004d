import { AppState, Platform } from 'react-native';
import type { AppStateStatus } from 'react-native';

/** Hears of every change of the app's state; call the result to stop. */
export function onAppStateChange(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** At once while the app is in front, and in a browser, where a page goes on behind others. */
export async function whenActive(): Promise<void> {
  if (Platform.OS === 'web' || AppState.currentState === 'active') return;
  await new Promise<void>((come) => {
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      come();
    });
  });
}
