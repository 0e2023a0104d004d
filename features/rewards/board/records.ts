import { asRecord, pickArray, pickNamed, pickNumber, pickString, unwrap } from '@/core/readers';
import { namesOf, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const BOARD_KINDS = ['players', 'teams', 'sports', 'coaches'] as const;
export type BoardKind = (typeof BOARD_KINDS)[number];

/** How far a championship reaches. */
export const SCOPES = ['local', 'national', 'international'] as const;
export type Scope = (typeof SCOPES)[number];

export const MEDALS = ['gold', 'silver', 'bronze'] as const;
export type Medals = Record<'total' | (typeof MEDALS)[number], number>;

interface ScopeFigures {
  achievementPoints: number;
  participationPoints: number;
  totalPoints: number;
  medals: Medals;
}

/** A row of a leaderboard, which the server ranks. */
export interface Standing extends RowId {
  rank: number;
  name: string;
  points: number;
  imageUrl: string | null;
  medals: Medals;
  /** The sport; of a sport nothing. */
  sport: string;
  teams: string[];
  sports: string[];
  coaches: number;
  scopes: Record<Scope, ScopeFigures>;
}

const IMAGES = ['icon_url', 'image_url', 'avatar', 'avatar_url', 'photo', 'image'];
const POINTS = ['points', 'total_points', 'score', 'total_score', 'total'];

function toMedals(breakdown: unknown, total = 0): Medals {
  const [gold = 0, silver = 0, bronze = 0] = MEDALS.map((medal) => pickNumber(asRecord(breakdown), [medal]));
  return { total: total || gold + silver + bronze, gold, silver, bronze };
}

const medalsOf = (row: unknown) =>
  toMedals(asRecord(row)?.medals_breakdown, pickNumber(asRecord(row), ['total_medals']));

function toScope(row: unknown, scope: Scope): ScopeFigures {
  const points = asRecord(asRecord(row)?.[`${scope}_points_breakdown`]);
  return {
    achievementPoints: pickNumber(points, ['achievements_points']),
    participationPoints: pickNumber(points, ['participation_points']),
    totalPoints: points
      ? pickNumber(points, ['total_points'])
      : pickNumber(asRecord(row), [`${scope}_points`]),
    medals: toMedals(asRecord(row)?.[`${scope}_medals_breakdown`]),
  };
}

const nameOf = (kind: BoardKind, row: unknown) =>
  kind === 'players' || kind === 'coaches'
    ? typeof row === 'string'
      ? row
      : personName(row)
    : pickString(row, ['name', 'team_name', 'sport_name', 'title'], '—');

export const toStanding = (kind: BoardKind, row: unknown, position: number): Standing => ({
  ...rowId(row, ['id', 'player_id', 'coach_id', 'sport_id', 'team_id', 'user_id', 'pk'], position),
  rank: pickNumber(asRecord(row), ['rank', 'position'], position + 1),
  name: nameOf(kind, row),
  points: pickNumber(asRecord(row), POINTS),
  imageUrl: pickString(row, IMAGES) || null,
  medals: medalsOf(row),
  sport: kind === 'sports' ? '' : pickNamed(row, ['sport', 'sport_name']) || pickString(row, ['team_name']),
  teams: namesOf(pickArray(asRecord(row)?.teams, [])),
  sports: namesOf(pickArray(asRecord(row)?.sports, [])),
  coaches: pickNumber(asRecord(row), ['coaches']),
  scopes: {
    local: toScope(row, 'local'),
    national: toScope(row, 'national'),
    international: toScope(row, 'international'),
  },
});

/** A championship that somebody has been to, or a medal that was won there. */
export interface Event {
  title: string;
  /** Where it was, and how it ended. */
  facts: string[];
  /** One day, or the first and the last. */
  days: string[];
  points: number;
  medal: string;
}

const toEvent =
  (titles: readonly string[]) =>
  (row: unknown): Event => ({
    title: pickString(row, titles, '—'),
    facts: [
      pickNamed(row, ['category']) || pickString(row, ['category_name']),
      ...['place', 'location', 'country'].map((key) => pickString(row, [key])),
    ].filter(Boolean),
    days: [
      pickString(row, ['date', 'start_date', 'from_date']),
      pickString(row, ['end_date', 'to_date']),
    ].filter(Boolean),
    points: pickNumber(asRecord(row), ['points']),
    medal: pickString(row, ['medal']),
  });

const readDetail = (answer: unknown) => {
  const row = unwrap(answer);
  return {
    imageUrl: pickString(row, IMAGES) || null,
    points: pickNumber(asRecord(row), ['points']),
    row,
  };
};

export type PlayerStanding = ReturnType<typeof toPlayerStanding>;
export function toPlayerStanding(answer: unknown) {
  const { row, ...detail } = readDetail(answer);
  return {
    ...detail,
    name: personName(row, undefined, ''),
    teams: namesOf(pickArray(asRecord(row)?.teams, [])),
    sports: namesOf(pickArray(asRecord(row)?.sports, [])),
    participations: pickArray(asRecord(row)?.participations, []).map(toEvent(['title', 'name'])),
    achievements: pickArray(asRecord(row)?.achievements, []).map(toEvent(['type', 'title'])),
  };
}

export type TeamStanding = ReturnType<typeof toTeamStanding>;
export function toTeamStanding(answer: unknown) {
  const { row, ...detail } = readDetail(answer);
  return {
    ...detail,
    name: pickString(row, ['name', 'team_name']),
    sport: pickNamed(row, ['sport']) || pickString(row, ['sport_name']),
    medals: medalsOf(row),
    achievements: pickArray(asRecord(row)?.achievements, []).map(
      toEvent(['championship_name', 'type', 'title']),
    ),
  };
}

interface Top {
  name: string;
  points: number;
}

function toTop(row: unknown): Top | null {
  const name = asRecord(row) && personName(row, ['name', 'full_name', 'sport_name', 'title'], '');
  return name ? { name, points: pickNumber(asRecord(row), POINTS) } : null;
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
