/** The reading of a stored record, as a query's result tells it. */
export interface StoredRead {
  /** Undefined until the record is there. */
  data: unknown;
  error: unknown;
  refetch: () => unknown;
}

export type ReadState =
  { status: 'read' } | { status: 'reading' } | { status: 'failed'; error: unknown; retry: () => void };

/** What has been read stays read: a later refresh that fails doesn't take the form away from whoever fills it in. */
export function readState(reads: readonly StoredRead[]): ReadState {
  const missing = reads.filter((read) => read.data === undefined);
  const failed = missing.find((read) => read.error);
  if (failed)
    return { status: 'failed', error: failed.error, retry: () => missing.forEach((read) => read.refetch()) };
  return { status: missing.length > 0 ? 'reading' : 'read' };
}
