import { ApiError } from '@/core/server/api';
import { asRecord, pickString } from '@/core/server/readers';

/** The code by which the server tells a failure that the screen answers itself. */
function medicationErrorCode(failure: unknown): string {
  if (!(failure instanceof ApiError)) return '';
  return pickString(failure.body, ['code']) || pickString(asRecord(failure.body)?.data, ['code']);
}

/** The server wants to hear when the dose was taken. */
export const needsDoseTime = (failure: unknown) => medicationErrorCode(failure) === 'dose_time_required';

/** The account belongs to nobody who plays. */
export const isNoLinkedPlayerProfile = (failure: unknown) =>
  medicationErrorCode(failure) === 'no_linked_player_profile';
