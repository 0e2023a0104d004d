import { emptyMedalCounts, MEDAL_TYPES } from '@/core/words/medals';
import type { MedalCounts, MedalType } from '@/core/words/medals';
import type { MapRegion } from '@/platform/MapView';

import type { Coordinates, TrophyEntry } from './records';

/** All that was won at one place: one pin of the map. */
export interface TrophyCluster {
  key: string;
  coordinates: Coordinates;
  label: string;
  entries: readonly TrophyEntry[];
  counts: MedalCounts;
  best: MedalType | null;
}

export interface CountryGroup {
  name: string;
  /** With those that have no coordinates. */
  count: number;
  coordinates: readonly Coordinates[];
}

export const placeOf = ({ country, location }: TrophyEntry) => country || location;

export function toCluster(key: string, coordinates: Coordinates, entries: TrophyEntry[]): TrophyCluster {
  const counts = emptyMedalCounts();
  for (const { medal } of entries) if (medal) counts[medal] += 1;
  return {
    key,
    coordinates,
    label: entries.map(placeOf).find(Boolean) ?? '',
    entries,
    counts,
    best: MEDAL_TYPES.find((medal) => counts[medal] > 0) ?? null,
  };
}

/** The smallest first, so that the largest pin lies on top. What is a metre apart is one place. */
export function clusterEntries(entries: readonly TrophyEntry[]): TrophyCluster[] {
  const places = new Map<string, { coordinates: Coordinates; own: TrophyEntry[] }>();
  for (const entry of entries) {
    const { coordinates } = entry;
    if (!coordinates) continue;
    const key = `${coordinates.lat.toFixed(5)},${coordinates.lng.toFixed(5)}`;
    const known = places.get(key);
    if (known) known.own.push(entry);
    else places.set(key, { coordinates, own: [entry] });
  }
  return [...places]
    .map(([key, { coordinates, own }]) => toCluster(key, coordinates, own))
    .sort((a, b) => a.entries.length - b.entries.length);
}

/** The most successful first. */
export function groupByCountry(entries: readonly TrophyEntry[]): CountryGroup[] {
  const countries = new Set(entries.map(({ country }) => country).filter(Boolean));
  return [...countries]
    .map((name) => {
      const own = entries.filter(({ country }) => country === name);
      return { name, count: own.length, coordinates: own.flatMap(({ coordinates }) => coordinates ?? []) };
    })
    .sort((a, b) => b.count - a.count);
}

/** Room around the outermost points, and the least and the most that a map shows. Some phones crash beyond. */
const ROOM = 1.6;
const LEAST = 6;
const MOST = { latitude: 170, longitude: 350 };

export function regionForPoints(points: readonly Coordinates[]): MapRegion | null {
  if (points.length === 0) return null;
  const span = (values: number[], most: number) => {
    const [low, high] = [Math.min(...values), Math.max(...values)];
    return { middle: (low + high) / 2, delta: Math.min(Math.max(LEAST, (high - low) * ROOM), most) };
  };
  const latitude = span(
    points.map(({ lat }) => lat),
    MOST.latitude,
  );
  const longitude = span(
    points.map(({ lng }) => lng),
    MOST.longitude,
  );
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: latitude.delta,
    longitudeDelta: longitude.delta,
  };
}

/** From win to win through time, never twice in a row to the same place. */
export function trailPath(entries: readonly TrophyEntry[]): Coordinates[] {
  return entries
    .filter(({ coordinates }) => coordinates)
    .sort((a, b) => inOrder(a.date, b.date) || inOrder(a.id, b.id))
    .flatMap(({ coordinates }) => coordinates ?? [])
    .filter(({ lat, lng }, index, all) => {
      const before = all[index - 1];
      return before?.lat !== lat || before.lng !== lng;
    });
}

/** By code: thousands of texts compared by a language's rules would hold a phone up. */
const inOrder = (a: string, b: string) => (a < b ? -1 : Number(a > b));

/** The lines of a trail. What was travelled often is drawn once, so that its dashes stay dashes. */
export function legsOf(trail: readonly Coordinates[]): [Coordinates, Coordinates][] {
  const legs = new Map<string, [Coordinates, Coordinates]>();
  for (const [index, to] of trail.entries()) {
    const from = trail[index - 1];
    if (from)
      legs.set(
        [from, to]
          .map(({ lat, lng }) => `${lat},${lng}`)
          .sort()
          .join(' '),
        [from, to],
      );
  }
  return [...legs.values()];
}
