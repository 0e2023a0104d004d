import { asRecord, pickId, pickNumber, pickNumberOrNull, pickString, unwrap } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { mentionedId } from '@/data/shared/rows';

/** Counts are texts, as they are typed; an empty one counts as none. */
export interface ScorerRow {
  /** The server's own is a number; others only tell new rows apart. */
  id: string;
  playerId: string;
  goals: string;
  assists: string;
}

export interface CardRow {
  id: string;
  playerId: string;
  minute: string;
  /** What the club has in place of a number, "45+2" for one. It stays until a minute is entered. */
  written?: string;
}

/** How a match ended, as it is read and written. */
export interface MatchScore {
  /** Empty until they are entered. */
  teamScore: string;
  opponentScore: string;
  scorers: ScorerRow[];
  yellowCards: CardRow[];
  redCards: CardRow[];
  /** Who came on from the bench. */
  participatedIds: string[];
}

export function toMatchScore(answer: unknown): MatchScore {
  const score = unwrap(answer);
  return {
    teamScore: String(pickNumberOrNull(score, ['team_score']) ?? ''),
    opponentScore: String(pickNumberOrNull(score, ['opponent_score']) ?? ''),
    scorers: listIn(score, 'scorers').map((row, position) => ({
      ...rowOf(row, position),
      goals: countIn(row, 'goals'),
      assists: countIn(row, 'assists'),
    })),
    yellowCards: listIn(score, 'yellow_cards').map(toCard),
    redCards: listIn(score, 'red_cards').map(toCard),
    participatedIds: listIn(score, 'participated_substitutes')
      .filter((row) => asRecord(row)?.participated === true)
      .map((row) => mentionedId(row, 'player'))
      .filter(Boolean),
  };
}

function toCard(row: unknown, position: number): CardRow {
  const written = pickString(row, ['minute']);
  return Number.isNaN(Number(written))
    ? { ...rowOf(row, position), minute: '', written }
    : { ...rowOf(row, position), minute: countIn(row, 'minute') };
}

const rowOf = (row: unknown, position: number) => ({
  id: pickId(row, ['id'], `unnumbered-${position}`),
  playerId: mentionedId(row, 'player'),
});

const countIn = (row: unknown, key: string) => String(pickNumber(row, [key]));

const isNew = ({ id }: { id: string }) => id.startsWith('new-');

/** The club keeps a card without a minute as one of minute 0. */
const minuteOf = ({ minute }: { minute?: string }) => Number(minute ?? 0);

/**
 * Two people enter the same goal or card. The colleague's row comes in below one's own, which stands for both; a row above
 * was there when one's own was added, and is another one.
 */
export const onceEach = <Row extends { id: string; playerId: string; minute?: string }>(
  rows: readonly Row[],
): Row[] =>
  rows.filter(
    (row, at) =>
      isNew(row) ||
      !rows
        .slice(0, at)
        .some((own) => isNew(own) && own.playerId === row.playerId && minuteOf(own) === minuteOf(row)),
  );

/**
 * A goal may be missed, but not seen where there was none: of two people's numbers for a player the greater stays, also if
 * one of them has entered each goal by itself.
 */
function mostOf(rows: readonly ScorerRow[], row: ScorerRow, count: 'goals' | 'assists'): number {
  const all = rows.filter(({ playerId }) => playerId === row.playerId);
  const own = all.filter(isNew);
  const sum = (some: readonly ScorerRow[]) => some.reduce((total, one) => total + Number(one[count]), 0);
  const missed = sum(all) - sum(onceEach(all)) - sum(own);
  return Number(row[count]) + (row === own[0] ? Math.max(missed, 0) : 0);
}

/** A row that the server has keeps its number, a new one gets none, and one without a player says nothing. */
export function buildScoreBody(score: Partial<MatchScore>) {
  const rows = <Row extends { id: string; playerId: string }>(
    all: Row[] | undefined,
    rest: (row: Row, all: readonly Row[]) => object,
  ) =>
    all &&
    onceEach(all)
      .filter(({ playerId }) => playerId)
      .map((row) => ({
        id: /^\d+$/.test(row.id) ? Number(row.id) : undefined,
        player: Number(row.playerId),
        ...rest(row, all),
      }));
  const cards = (all: CardRow[] | undefined, card_type: string) =>
    rows(all, ({ minute, written }) => ({ card_type, minute: (!minute && written) || Number(minute) }));
  const result = (goals: string | undefined) => (goals ? Number(goals) : undefined);
  return {
    team_score: result(score.teamScore),
    opponent_score: result(score.opponentScore),
    scorers: rows(score.scorers, (row, all) => ({
      goals: mostOf(all, row, 'goals'),
      assists: mostOf(all, row, 'assists'),
    })),
    yellow_cards: cards(score.yellowCards, 'Yellow'),
    red_cards: cards(score.redCards, 'Red'),
    participated_substitutes: score.participatedIds?.map(Number),
  };
}
