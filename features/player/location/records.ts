import { asRecord, pickNumber, pickString } from '@/core/server/readers';

type Point = [latitude: number, longitude: number];

export function toLocation(answer: unknown) {
  const place = asRecord(asRecord(answer)?.location);
  const point = ['latitude', 'longitude'].map((key) => pickNumber(place, [key], NaN));
  return {
    country: pickString(answer, ['location_country']),
    address: pickString(answer, ['location_address']),
    updated: pickString(answer, ['location_last_updated']),
    point: point.every(Number.isFinite) ? (point as Point) : undefined,
  };
}

/** Opens the map that the phone's user has, where one answers to such addresses. */
export const mapUrl = (point: Point): string =>
  `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(point.join(','))}`;
