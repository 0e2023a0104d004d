import { ApiError } from '@/core/server/api';
import { asRecord, pickString } from '@/core/server/readers';

/** The server has no file to give, since nobody fits the filters. */
export const isNothingToExport = (failure: unknown): boolean =>
  failure instanceof ApiError && failure.status === 400 && asRecord(failure.body)?.file_url === null;

/** What the server says about it; it may say nothing. */
export const exportRefusalMessage = (failure: unknown): string =>
  failure instanceof ApiError ? pickString(failure.body, ['message', 'detail']) : '';

/** Somebody else has decided first. */
export function reviewConflict(failure: unknown) {
  if (!(failure instanceof ApiError) || failure.status !== 409) return null;
  return {
    status: pickString(failure.body, ['status']),
    reviewedAt: pickString(failure.body, ['reviewed_at']),
  };
}
