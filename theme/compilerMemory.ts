import { createContext, use } from 'react';
import { c as memoryOf } from 'react/compiler-runtime';

declare module 'react/compiler-runtime' {
  export function c(size: number): unknown[];
}

/** Names the look and the language in which everything below is drawn. */
export const Look = createContext('');

const FORGOTTEN = Symbol.for('react.memo_cache_sentinel');

/**
 * What React Compiler memoises of each component's last drawing: the bundler puts this in place of React's own cache.
 * Colours, styles and formats come from modules, so the compiler takes them for constants. A new look is therefore
 * drawn from nothing, while all that is typed, opened and scrolled to stays.
 */
function useMemory(size: number): unknown[] {
  'use no memo';
  const look = use(Look);
  const memory = memoryOf(size + 1);
  if (memory[size] !== look) {
    memory.fill(FORGOTTEN);
    memory[size] = look;
  }
  return memory;
}
export { useMemory as c };
