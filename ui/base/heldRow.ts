import { createContext, use, useEffect } from 'react';

/** Keeps the row drawn in which something stands, until the result is called. There is none outside of rows. */
export const HoldRow = createContext<(() => () => void) | undefined>(undefined);

/**
 * Rows that are far away are no longer drawn. One in which something has been opened or leafed through stays, since it
 * would forget that.
 */
export function useHeldRow(isHeld: boolean): void {
  const hold = use(HoldRow);
  useEffect(() => (isHeld ? hold?.() : undefined), [isHeld, hold]);
}
