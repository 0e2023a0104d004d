import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

/** Starts the app again, into a downloaded update when there is one. */
export function reloadApp(): Promise<void> {
  return Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync();
}

/** Whether a downloaded update waits for the next start. */
export function usePendingUpdate(): boolean {
  const { isUpdatePending } = Updates.useUpdates();
  return Updates.isEnabled && isUpdatePending;
}
