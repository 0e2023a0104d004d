/** Starts the app again, into a downloaded update when there is one. */
export async function reloadApp(): Promise<void> {
  window.location.reload();
}

/** A browser always loads the newest build, so nothing ever waits. */
export function usePendingUpdate(): boolean {
  return false;
}
