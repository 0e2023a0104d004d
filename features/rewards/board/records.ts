import { asRecord, pickArray, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { perMedal } from '@/core/words/medals';
import type { PerMedal } from '@/core/words/medals';
import { mentionedPerson, namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const BOARD_KINDS = ['players', 'teams', 'sports', 'coaches'] as const;
export type BoardKind = (typeof BOARD_KINDS)[number];

/** How far a championship reaches. */
export const SCOPES = ['local', 'national', 'international'] as const;
export type Scope = (typeof SCOPES)[number];

export type Medals = PerMedal & { total: number };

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

export const IMAGES = ['icon_url', 'image_url', 'avatar', 'avatar_url', 'photo', 'image'];
export const POINTS = ['points', 'total_points', 'score', 'total_score', 'total'];

function toMedals(breakdown: unknown, total = 0): Medals {
  const counts = perMedal((medal) => pickNumber(asRecord(breakdown), [medal]));
  return { total: total || counts.gold + counts.silver + counts.bronze, ...counts };
}

export const medalsOf = (row: JsonRecord | null) =>
  toMedals(row?.medals_breakdown, pickNumber(row, ['total_medals']));

/** The names in one of a row's lists. */
export const namesIn = (row: JsonRecord | null, list: string) => namesOf(pickArray(row?.[list], []));

function toScope(row: JsonRecord | null, scope: Scope): ScopeFigures {
  const points = asRecord(row?.[`${scope}_points_breakdown`]);
  return {
    achievementPoints: pickNumber(points, ['achievements_points']),
    participationPoints: pickNumber(points, ['participation_points']),
    totalPoints: points ? pickNumber(points, ['total_points']) : pickNumber(row, [`${scope}_points`]),
    medals: toMedals(row?.[`${scope}_medals_breakdown`]),
  };
}

const isPerson = (kind: BoardKind) => kind === 'players' || kind === 'coaches';

export function toStanding(kind: BoardKind, answer: unknown, position: number): Standing {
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
    sports: namesIn(row, 'sports'),
    coaches: pickNumber(row, ['coaches']),
    scopes: {
      local: toScope(row, 'local'),
      national: toScope(row, 'national'),
      international: toScope(row, 'international'),
    },
  };
}
