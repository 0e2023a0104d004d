/** A browser goes on by itself. Call the result to stop. */
export const keepAwake =
  (_reason: 'recording' | 'sending'): (() => void) =>
  () => {};
