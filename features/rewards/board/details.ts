import { asRecord, pickArray, pickNamed, pickNumber, pickString, unwrap } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { personName } from '@/data/shared/rows';

import { IMAGES, medalsOf, namesIn, POINTS } from './records';

/** A championship that somebody has been to, or a medal that was won there. */
export interface Event {
  title: string;
  /** How far it reached. */
  category: string;
  /** How it ended. */
  place: string;
  location: string;
  /** In English. */
  country: string;
  /** One day, or the first and the last. */
  days: string[];
  points: number;
  medal: string;
}

const toEvents = (row: JsonRecord | null, list: string, titles: readonly string[]): Event[] =>
  pickArray(row?.[list], []).map((event) => ({
    title: pickString(event, titles, '—'),
    category: pickNamed(event, ['category']) || pickString(event, ['category_name']),
    place: pickString(event, ['place']),
    location: pickString(event, ['location']),
    country: pickString(event, ['country']),
    days: [
      pickString(event, ['date', 'start_date', 'from_date']),
      pickString(event, ['end_date', 'to_date']),
    ].filter(Boolean),
    points: pickNumber(asRecord(event), ['points']),
    medal: pickString(event, ['medal']),
  }));

const reached = (row: JsonRecord | null) => ({
  imageUrl: pickString(row, IMAGES) || null,
  points: pickNumber(row, ['points']),
});

export type PlayerStanding = ReturnType<typeof toPlayerStanding>;
export function toPlayerStanding(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    ...reached(row),
    name: personName(row, undefined, ''),
    teams: namesIn(row, 'teams'),
    sports: namesIn(row, 'sports'),
    participations: toEvents(row, 'participations', ['title', 'name']),
    achievements: toEvents(row, 'achievements', ['type', 'title']),
  };
}

export type TeamStanding = ReturnType<typeof toTeamStanding>;
export function toTeamStanding(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    ...reached(row),
    name: pickString(row, ['name', 'team_name']),
    sport: pickNamed(row, ['sport', 'sport_name']),
    medals: medalsOf(row),
    achievements: toEvents(row, 'achievements', ['championship_name', 'type', 'title']),
  };
}

interface Top {
  name: string;
  points: number;
}

function toTop(value: unknown): Top | null {
  const row = asRecord(value);
  const name = row && personName(row, ['name', 'full_name', 'sport_name', 'title'], '');
  return name ? { name, points: pickNumber(row, POINTS) } : null;
}

export type TopStatistics = ReturnType<typeof toTopStatistics>;
export function toTopStatistics(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    players: pickNumber(row, ['total_players', 'players_count', 'players']),
    sports: pickNumber(row, ['total_sports', 'sports_count', 'sports']),
    topPlayer: toTop(row?.top_player),
    topSport: toTop(row?.top_sport),
    topCoach: toTop(row?.top_coach),
  };
}
