import type { CourtHour } from '../occupancy/courtHours';

/** The places that are left in a day. Where any number may come, an hour counts once. */
export const openingsOf = (hours: readonly CourtHour[]): number =>
  hours.reduce((sum, { left }) => sum + (Number.isFinite(left) ? left : 1), 0);
