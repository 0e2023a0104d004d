/** A phone keeps what its apps hold. Call the result to stop. */
export const askBeforeClosing =
  (_isDue?: () => boolean): (() => void) =>
  () => {};
