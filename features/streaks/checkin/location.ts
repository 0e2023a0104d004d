import type { CheckInPosition } from '@/data/loyalty/calls';

export class LocationUnavailableError extends Error {
  constructor(readonly failure: 'unavailable' | 'permissionDenied' | 'noFix') {
    super(`Location unavailable: ${failure}`);
    this.name = 'LocationUnavailableError';
  }
}

/** Whether this build can tell where the phone is. Until one can, nobody is offered to check in with it. */
export const LOCATION_PROVIDER_AVAILABLE: boolean = false;

export async function getCheckInPosition(): Promise<CheckInPosition> {
  throw new LocationUnavailableError('unavailable');
}
