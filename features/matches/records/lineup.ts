import { ApiError } from '@/core/server/api';
import {
  asRecord,
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
  extractList,
} from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { mentionedId, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export type LineupRole = 'primary' | 'substitute';

export interface LineupPlayer extends RowId {
  name: string;
  position: string;
  /** On the shirt. */
  number: string;
  imageUrl: string | null;
  /** Null for somebody who may be chosen. */
  role: LineupRole | null;
}

/** The ids of those who start and of those on the bench. */
export type LineupAssignment = Record<LineupRole, string[]>;

/** Somebody whose goals or cards would go with the place in the line-up. */
export interface LineupStatsPlayer {
  playerId: string;
  name: string;
  goals: number;
  assists: number;
  yellowCards: number;
  redCards: number;
}

const COMMON_LISTS = ['results', 'data', 'items'];

/** A row may hold the player as a record, and have an id of its own. */
const playerIdOf = (row: unknown) => mentionedId(row, 'player') || pickId(row, ['user_id', 'id', 'pk']);

/** Who is in a match, as its own record says it: by ids, or by records. */
export const playerIdsIn = (match: unknown, key: string): string[] =>
  listIn(match, key)
    .map((player) => playerIdOf(player) ?? textOf(player))
    .filter(Boolean);

export function toLineup(answer: unknown): LineupPlayer[] {
  const opened = unwrap(answer);
  const record = opened instanceof Array ? null : asRecord(opened);
  const starters = pickArray(record, ['primary_players', 'primary', 'starters']);
  const bench = pickArray(record, ['substitutes', 'subs', 'bench']);
  if (starters.length + bench.length === 0) {
    return extractList(answer, ['lineup', 'players', ...COMMON_LISTS]).map((row, position) =>
      toLineupPlayer(row, position, 'primary'),
    );
  }
  return [
    ...starters.map((row, position) => toLineupPlayer(row, position, 'primary')),
    ...bench.map((row, position) => toLineupPlayer(row, starters.length + position, 'substitute')),
  ];
}

export const toLineupPool = (answer: unknown): LineupPlayer[] =>
  extractList(answer, ['players', 'player_pool', 'pool', ...COMMON_LISTS]).map((row, position) =>
    toLineupPlayer(row, position, null),
  );

function toLineupPlayer(row: unknown, position: number, usual: LineupRole | null): LineupPlayer {
  return {
    ...rowId({ id: playerIdOf(row) }, ['id'], position),
    name: pickString(row, ['name', 'player_name', 'full_name']) || pickNamed(row, ['player', 'user']) || '—',
    position: pickString(row, ['position', 'role_name', 'player_position']),
    number: pickId(row, ['number', 'jersey_number', 'shirt_number', 'jersey'], ''),
    imageUrl: pickString(row, ['avatar_url', 'icon_url', 'image_url', 'image', 'avatar', 'photo']) || null,
    role: roleIn(row) ?? usual,
  };
}

const ROLE_KEYS = [
  'position_type',
  'role',
  'lineup_role',
  'lineup_status',
  'status',
  'player_type',
  'assignment',
  'selected_as',
  'type',
];

function roleIn(row: unknown): LineupRole | null {
  const isMarked = (...keys: string[]) => keys.some((key) => asRecord(row)?.[key] === true);
  const word = pickString(row, ROLE_KEYS);
  if (isMarked('is_substitute', 'is_substitute_player') || /sub/i.test(word)) return 'substitute';
  if (isMarked('is_primary', 'is_primary_player', 'is_starter') || /primary|start/i.test(word))
    return 'primary';
  return null;
}

/** The club asks first: the line-up would cost these players what is recorded of them in the match. */
export class LineupRemoveHasStatsError extends Error {
  override name = 'LineupRemoveHasStatsError';

  constructor(
    message: string,
    readonly players: LineupStatsPlayer[],
  ) {
    super(message);
  }
}

/** A line-up may be refused for other reasons too; those failures stay as they are. */
export function asRemoveStatsError(failure: unknown): unknown {
  if (!(failure instanceof ApiError) || failure.status !== 400) return failure;
  const refusal = asRecord(asRecord(failure.body)?.data);
  if (refusal?.code !== 'LINEUP_REMOVE_HAS_STATS') return failure;
  const players = pickArray(refusal, ['players']).map((row, position) => ({
    playerId: pickId(row, ['player_id', 'player'], String(position)),
    name: pickString(row, ['name', 'player_name'], '—'),
    goals: pickNumber(row, ['goals']),
    assists: pickNumber(row, ['assists']),
    yellowCards: pickNumber(row, ['yellow_cards', 'yellow']),
    redCards: pickNumber(row, ['red_cards', 'red']),
  }));
  return new LineupRemoveHasStatsError(failure.message, players);
}
