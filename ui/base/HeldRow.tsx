import { createContext, use, useEffect } from 'react';
import type { RefObject } from 'react';

/** How many things keep the row drawn in which they stand. There is none outside of rows. */
export const HoldsContext = createContext<RefObject<number> | undefined>(undefined);

/**
 * Rows that are far away are no longer drawn. One in which something has been opened or leafed through holds this, and
 * stays: it would forget that. It is no hook, since the many rows without it would pay for it while they scroll by.
 */
export function HeldRow() {
  const heldRef = use(HoldsContext);
  useEffect(() => {
    if (!heldRef) return;
    heldRef.current += 1;
    return () => {
      heldRef.current -= 1;
    };
  }, [heldRef]);
  return null;
}
