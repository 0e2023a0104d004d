import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';

/** Whether what asks is still on the screen, for answers that come after it has gone. */
export function useIsHere(): RefObject<boolean> {
  const isHere = useRef(false);
  useLayoutEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return isHere;
}
