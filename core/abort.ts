/** What was waited for has been called off, by a sign-out or a second tap: no failure, and nobody is told of one. */
export class AbortError extends Error {
  override readonly name = 'AbortError';
}

export const isAborted = (failure: unknown): boolean =>
  failure instanceof Error && failure.name === 'AbortError';
