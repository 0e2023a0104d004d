import { asRecord, pickArray, pickNamed, pickNumber, pickString, unwrap } from '@/core/server/readers';
import type { JsonRecord, Keys } from '@/core/server/readers';
import { mentionedPerson, personName } from '@/data/shared/rows';

import { IMAGES, medalsOf, namesIn, POINTS } from './records';

/** A championship that somebody has been to, or a medal that was won there. */
export interface LeaderboardEvent {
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
  /** Told of a team's alone. */
  medal?: string;
}

const eventReader =
  (titles: Keys) =>
  (event: unknown): LeaderboardEvent => ({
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
  });

const toParticipation = eventReader(['title', 'name']);
const toAchievement = eventReader(['type', 'title']);
const toChampionship = eventReader(['championship_name', 'type', 'title']);
const toTeamAchievement = (event: unknown) => ({
  ...toChampionship(event),
  medal: pickString(event, ['medal']),
});

const reached = (row: JsonRecord | null) => ({
  imageUrl: pickString(row, IMAGES) || null,
  points: pickNumber(row, ['points']),
});

export type PlayerLeaderboardDetail = ReturnType<typeof toPlayerLeaderboardDetail>;
export function toPlayerLeaderboardDetail(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    ...reached(row),
    name: personName(row, undefined, ''),
    teams: namesIn(row, 'teams'),
    sports: namesIn(row, 'sports'),
    participations: pickArray(row?.participations, []).map(toParticipation),
    achievements: pickArray(row?.achievements, []).map(toAchievement),
  };
}

export type TeamLeaderboardDetail = ReturnType<typeof toTeamLeaderboardDetail>;
export function toTeamLeaderboardDetail(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    ...reached(row),
    name: pickString(row, ['name', 'team_name']),
    sport: pickNamed(row, ['sport', 'sport_name']),
    medals: medalsOf(row),
    achievements: pickArray(row?.achievements, []).map(toTeamAchievement),
  };
}

interface NamedPoints {
  name: string;
  points: number;
}

function toNamedPoints(value: unknown): NamedPoints | null {
  const row = asRecord(value);
  const name = mentionedPerson(row) || pickString(row, ['sport_name', 'title']);
  return name ? { name, points: pickNumber(row, POINTS) } : null;
}

export type TopStatistics = ReturnType<typeof toTopStatistics>;
export function toTopStatistics(answer: unknown) {
  const row = asRecord(unwrap(answer));
  return {
    totalPlayers: pickNumber(row, ['total_players', 'players_count', 'players']),
    totalSports: pickNumber(row, ['total_sports', 'sports_count', 'sports']),
    topPlayer: toNamedPoints(row?.top_player),
    topSport: toNamedPoints(row?.top_sport),
    topCoach: toNamedPoints(row?.top_coach),
  };
}
