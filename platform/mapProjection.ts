import type { MapPoint, MapRegion } from './MapView.types';

/** What a flat map shows: its middle as a share of the world's width and height, and that width in points. */
export type MapWindow = { x: number; y: number; world: number };
export type Size = { width: number; height: number };

/** A drag by a distance, and a zoom around a point that is measured from the middle. */
export type MapMove = { dx?: number; dy?: number; zoom?: number; atX?: number; atY?: number };

const DEGREE = Math.PI / 180;
const MAX_WORLD = 256 * 2 ** 20;

export const xOf = (longitude: number) => longitude / 360 + 0.5;
/** A flat map has no poles: it ends at 85 degrees. */
export const yOf = (latitude: number) =>
  0.5 - Math.asinh(Math.tan(Math.min(Math.max(latitude, -85), 85) * DEGREE)) / (2 * Math.PI);
export const longitudeOf = (x: number) => (x - 0.5) * 360;
export const latitudeOf = (y: number) => Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / DEGREE;

/**
 * Shows a region whole, and in the middle of what is left free at the edges. On a phone that lies on its side that may
 * be next to nothing; the world is never narrower than the map for it.
 */
export function windowOf(region: MapRegion, size: Size, covered = { top: 0, bottom: 0 }): MapWindow {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const { top, bottom } = covered;
  const tall = yOf(latitude - latitudeDelta / 2) - yOf(latitude + latitudeDelta / 2);
  const whole = Math.min(size.width / (longitudeDelta / 360), (size.height - top - bottom) / tall);
  const world = Math.max(whole, size.width);
  return keptInWorld({ x: xOf(longitude), y: yOf(latitude) - (top - bottom) / 2 / world, world }, size);
}

export function centerOf({ x, y }: MapWindow): MapPoint {
  return { latitude: latitudeOf(y), longitude: longitudeOf(x) };
}

export function moved(
  { x, y, world }: MapWindow,
  size: Size,
  { dx = 0, dy = 0, zoom = 1, atX = 0, atY = 0 }: MapMove,
): MapWindow {
  const next = Math.min(Math.max(world * zoom, size.width, size.height), MAX_WORLD);
  return keptInWorld(
    { x: x + (atX - dx) / world - atX / next, y: y + (atY - dy) / world - atY / next, world: next },
    size,
  );
}

function keptInWorld({ x, y, world }: MapWindow, size: Size): MapWindow {
  const within = (value: number, room: number) => Math.min(Math.max(value, room), 1 - room);
  return { x: within(x, 0), y: within(y, Math.min(size.height / world / 2, 0.5)), world };
}

const STEPS = [90, 45, 30, 15, 10, 5, 2, 1, 0.5, 0.2, 0.1, 0.05, 0.02, 0.01, 0.005, 0.002, 0.001, 0.0005];

/** Round values between two degrees, about `room` points apart or more. */
export function gridDegrees(from: number, to: number, points: number, room: number): number[] {
  const least = ((to - from) / points) * room;
  const step = STEPS.findLast((value) => value >= least) ?? 90;
  const first = Math.ceil(from / step);
  return Array.from(
    { length: Math.floor(to / step) - first + 1 },
    (_, i) => +((first + i) * step).toFixed(4),
  );
}
