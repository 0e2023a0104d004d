import { useSyncExternalStore } from 'react';

function everySecond(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

/**
 * Reads something from the seconds that have passed since then. Whoever asks is drawn again only when the result
 * changes, so that a running hold moves its own figure and nothing else.
 */
export const useHoldCountdown = <Result extends number | boolean>(
  since: number,
  read: (elapsed: number) => Result,
): Result => useSyncExternalStore(everySecond, () => read(Math.floor((Date.now() - since) / 1000)));
