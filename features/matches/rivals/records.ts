import type { PickedFile } from '@/core/server/files';
import { asRecord, extractList, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** "Team" or "Individual"; the server knows it from the sport. */
export type RivalKind = 'Team' | 'Individual';

interface RivalIdentity extends RowId {
  name: string;
  kind: string;
  sportId: string;
  sportName: string;
  logo: string | null;
  /** A retired one stays in the records, and isn't offered for new matches. */
  isActive: boolean;
}

/** Who the club plays, as the register has them. */
export interface Rival extends RivalIdentity {
  notes: string;
  matchesCount: number;
}

/** How the club has done against somebody. */
export interface HeadToHead {
  played: number;
  wins: number;
  draws: number;
  losses: number;
  /** Fixed, but not played yet. */
  scheduled: number;
  /** Percent. */
  winRate: number;
}

export interface RivalStanding extends RivalIdentity, HeadToHead {}

export interface RivalTotals {
  opponents: number;
  played: number;
  wins: number;
  draws: number;
  losses: number;
}

export interface RivalsLeaderboard {
  rows: RivalStanding[];
  totals: RivalTotals;
}

/** The record of one team, or of one athlete. */
export interface RivalRecordLine extends RowId, HeadToHead {
  name: string;
}

export interface RivalDetail extends Rival {
  byTeam: RivalRecordLine[];
  byPlayer: RivalRecordLine[];
}

export interface RivalDeleteResult {
  deleted: boolean;
  retired: boolean;
  /** Those that keep the rival. */
  matches: number;
}

export interface RivalInput {
  name: string;
  notes: string;
  /** Only for a new one: records are kept per sport. */
  sportId?: string;
  /** Null removes the crest; absent leaves it. */
  logo?: PickedFile | null;
}

export const toRival = (row: unknown, position: number): Rival => ({
  ...identityOf(row, ['id', 'opponent_id'], position),
  notes: pickString(row, ['notes']),
  matchesCount: pickNumber(row, ['matches_count']),
});

export const toStanding = (row: unknown, position: number): RivalStanding => ({
  ...identityOf(row, ['opponent_id', 'id'], position),
  ...toHeadToHead(row),
});

export function toLeaderboard(answer: unknown): RivalsLeaderboard {
  const totals = asRecord(unwrap(answer))?.totals ?? asRecord(answer)?.totals;
  return {
    rows: extractList(answer, ['results', 'data', 'items']).map(toStanding),
    totals: {
      opponents: pickNumber(totals, ['opponents']),
      played: pickNumber(totals, ['played']),
      wins: pickNumber(totals, ['wins']),
      draws: pickNumber(totals, ['draws']),
      losses: pickNumber(totals, ['losses']),
    },
  };
}

export function toRivalDetail(answer: unknown): RivalDetail {
  const row = unwrap(answer);
  const linesIn = (key: string) => listIn(row, key).map(toRecordLine);
  return { ...toRival(row, 0), byTeam: linesIn('by_team'), byPlayer: linesIn('by_player') };
}

export function toDeleteResult(answer: unknown): RivalDeleteResult {
  const result = asRecord(unwrap(answer)) ?? asRecord(answer);
  return {
    deleted: result?.deleted === true,
    retired: result?.retired === true,
    matches: pickNumber(result, ['matches']),
  };
}

const toRecordLine = (row: unknown, position: number): RivalRecordLine => ({
  ...rowId(row, ['team_id', 'player_id', 'id'], position),
  name: pickString(row, ['team_name', 'player_name', 'name'], '—'),
  ...toHeadToHead(row),
});

function identityOf(row: unknown, ids: readonly string[], position: number): RivalIdentity {
  const record = asRecord(row);
  return {
    ...rowId(row, ids, position),
    name: pickString(row, ['name'], '—'),
    kind: pickString(row, ['kind']),
    sportId: pickId(record?.sport, ['id'], ''),
    sportName: pickString(record?.sport, ['name']),
    logo: pickString(row, ['logo']) || null,
    isActive: record?.is_active !== false,
  };
}

const toHeadToHead = (row: unknown): HeadToHead => ({
  played: pickNumber(row, ['played']),
  wins: pickNumber(row, ['wins']),
  draws: pickNumber(row, ['draws']),
  losses: pickNumber(row, ['losses']),
  scheduled: pickNumber(row, ['scheduled']),
  winRate: pickNumber(row, ['win_rate']),
});
