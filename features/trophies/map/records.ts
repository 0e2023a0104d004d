import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { MEDAL_TYPES } from '@/core/words/medals';
import type { MedalCounts, MedalType } from '@/core/words/medals';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** A place on a podium. */
export interface TrophyEntry {
  id: string;
  event: string;
  date: string;
  /** "1st" */
  place: string;
  medal: MedalType | null;
  location: string;
  country: string;
  coordinates: Coordinates | null;
  holder: 'individual' | 'team';
  /** Or the team, where that has won. */
  player: { id: string; code: string; name: string; iconUrl: string | null };
  category: string;
  sport: { id: string; name: string } | null;
}

export interface TrophyMapData {
  entries: TrophyEntry[];
  /** As the server counts them. */
  rankings: MedalCounts;
}

export function toTrophyMap(answer: unknown): TrophyMapData {
  const rankings = asRecord(asRecord(answer)?.rankings);
  return {
    entries: pickArray(answer, ['results']).map(toEntry),
    rankings: {
      Gold: pickNumber(rankings, ['Gold', 'gold']),
      Silver: pickNumber(rankings, ['Silver', 'silver']),
      Bronze: pickNumber(rankings, ['Bronze', 'bronze']),
    },
  };
}

export function toEntry(row: unknown, position: number): TrophyEntry {
  const record = asRecord(row);
  const { player } = record ?? {};
  const place = pickString(row, ['place']);
  return {
    id: pickId(row, ['id'], `entry-${position}`),
    event: pickString(row, ['type', 'event', 'name']),
    date: pickString(row, ['date']),
    place,
    medal: medalFromPlace(place),
    location: pickString(row, ['location']),
    country: pickString(row, ['country']),
    coordinates: toCoordinates(record?.country_coordinates ?? record?.coordinates),
    holder: record?.holder === 'team' ? 'team' : 'individual',
    player: {
      id: pickId(player, ['id'], ''),
      code: pickString(player, ['ID', 'code']),
      name: pickString(player, ['name', 'full_name']),
      iconUrl: pickString(player, ['icon_url', 'image', 'avatar']) || null,
    },
    category: pickString(record?.category, ['name', 'title']),
    sport: toSport(record?.sport),
  };
}

export const medalFromPlace = (place: string): MedalType | null =>
  MEDAL_TYPES[parseInt(place, 10) - 1] ?? null;

/** A point that isn't on the globe is none: some phones give up on it. */
function toCoordinates(value: unknown): Coordinates | null {
  const record = asRecord(value);
  const lat = pickNumber(record, ['lat', 'latitude'], NaN);
  const lng = pickNumber(record, ['lng', 'lon', 'longitude'], NaN);
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lng } : null;
}

function toSport(value: unknown) {
  const sport = { id: pickId(value, ['id'], ''), name: pickString(value, ['name', 'title']) };
  return sport.id || sport.name ? sport : null;
}
