import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';

/**
 * Whether what asks is still on the screen, for answers that come after it has gone. What opens and closes says what it
 * is `open` for: each opening is an object of its own, so that a late answer leaves the next one alone.
 */
export function useIsHere(open: unknown = true): RefObject<object | null> {
  const opening = useRef<object>(null);
  useLayoutEffect(() => {
    opening.current = open ? {} : null;
    return () => {
      opening.current = null;
    };
  }, [open]);
  return opening;
}
