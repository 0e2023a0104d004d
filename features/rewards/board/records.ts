import { asRecord, pickArray, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { perMedal } from '@/core/words/medals';
import type { PerMedal } from '@/core/words/medals';
import { mentionedPerson, namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const BOARD_KINDS = ['players', 'teams', 'sports', 'coaches'] as const;
export type LeaderboardKind = (typeof BOARD_KINDS)[number];

/** How far a championship reaches. */
export const SCOPES = ['local', 'national', 'international'] as const;
export type Scope = (typeof SCOPES)[number];

export type LeaderboardMedals = PerMedal & { total: number };

interface CategoryBreakdown {
  achievementPoints: number;
  participationPoints: number;
  totalPoints: number;
  medals: LeaderboardMedals;
}

/** A row of a leaderboard, which the server ranks. */
export interface LeaderboardRow extends RowId {
  rank: number;
  name: string;
  points: number;
  imageUrl: string | null;
  medals: LeaderboardMedals;
  /** The sport; of a sport nothing. */
  sport: string;
  teams: string[];
  sportsList: string[];
  coachesCount: number;
  categoryBreakdown: Record<Scope, CategoryBreakdown>;
}

export const IMAGES = ['icon_url', 'image_url', 'avatar', 'avatar_url', 'photo', 'image'];
export const POINTS = ['points', 'total_points', 'score', 'total_score', 'total'];

function toMedals(breakdown: unknown, total = 0): LeaderboardMedals {
  const counts = perMedal((medal) => pickNumber(asRecord(breakdown), [medal]));
  return { total: total || counts.gold + counts.silver + counts.bronze, ...counts };
}

export const medalsOf = (row: JsonRecord | null) =>
  toMedals(row?.medals_breakdown, pickNumber(row, ['total_medals']));

/** The names in one of a row's lists. */
export const namesIn = (row: JsonRecord | null, list: string) => namesOf(pickArray(row?.[list], []));

function toCategoryBreakdown(row: JsonRecord | null, scope: Scope): CategoryBreakdown {
  const points = asRecord(row?.[`${scope}_points_breakdown`]);
  return {
    achievementPoints: pickNumber(points, ['achievements_points']),
    participationPoints: pickNumber(points, ['participation_points']),
    totalPoints: points ? pickNumber(points, ['total_points']) : pickNumber(row, [`${scope}_points`]),
    medals: toMedals(row?.[`${scope}_medals_breakdown`]),
  };
}

const isPerson = (kind: LeaderboardKind) => kind === 'players' || kind === 'coaches';

export function toBoardRow(kind: LeaderboardKind, answer: unknown, position: number): LeaderboardRow {
  const row = asRecord(answer);
  return {
    ...rowId(row, ['id', 'player_id', 'coach_id', 'sport_id', 'team_id', 'user_id', 'pk'], position),
    rank: pickNumber(row, ['rank', 'position'], position + 1),
    name: isPerson(kind)
      ? mentionedPerson(answer) || '—'
      : pickString(row, ['name', 'team_name', 'sport_name', 'title'], '—'),
    points: pickNumber(row, POINTS),
    imageUrl: pickString(row, IMAGES) || null,
    medals: medalsOf(row),
    sport: kind === 'sports' ? '' : pickNamed(row, ['sport', 'sport_name']) || pickString(row, ['team_name']),
    teams: namesIn(row, 'teams'),
    sportsList: namesIn(row, 'sports'),
    coachesCount: pickNumber(row, ['coaches']),
    categoryBreakdown: {
      local: toCategoryBreakdown(row, 'local'),
      national: toCategoryBreakdown(row, 'national'),
      international: toCategoryBreakdown(row, 'international'),
    },
  };
}
