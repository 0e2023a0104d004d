import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const PKM_MAX_SCORE = 5;
/** The highest of the low scores, which are worth a note. */
export const PKM_LOW_SCORE = 2;
/** Above the low scores and up to here it is middling; the others are good. */
export const PKM_MID_SCORE = 3;

export interface ScoreNote {
  id: string;
  text: string;
  date: string;
  imageUrl: string | null;
  voiceUrl: string | null;
}

/** How a player of a team does on one metric of a KPI. */
export interface PlayerKpiScore extends RowId {
  playerId: string;
  name: string;
  imageUrl: string | null;
  /** 0 for none. */
  score: number;
  maxScore: number;
  notes: ScoreNote[];
}

export function toPlayerKpiScore(row: unknown, position: number): PlayerKpiScore {
  const identity = rowId(row, ['id'], position);
  const scores = asRecord(asRecord(row)?.player_scores);
  return {
    ...identity,
    playerId: pickId(row, ['player_id'], ''),
    name: pickString(row, ['player_name'], '—'),
    imageUrl: pickString(row, ['icon_url']) || null,
    score: pickNumber(scores, ['score']),
    maxScore: pickNumber(scores, ['max_score']),
    notes: pickArray(scores, ['notes'])
      .map((note, index) => ({
        id: pickId(note, ['id'], `${identity.id}-${index}`),
        text: pickString(note, ['note']).trim(),
        date: pickString(note, ['created_at']),
        imageUrl: pickString(note, ['image']) || null,
        voiceUrl: pickString(note, ['voice']) || null,
      }))
      .filter(({ text, imageUrl, voiceUrl }) => text || imageUrl || voiceUrl),
  };
}

/** Who is rated; some rows name nobody but themselves. */
export const ratedIn = ({ playerId, id }: { playerId: string; id: string }): string => playerId || id;

/** The same list with some scores changed. The other rows stay the same objects for `memo`. */
export function withScores(
  players: PlayerKpiScore[],
  written: readonly { playerId: string; id: string; score: number }[],
): PlayerKpiScore[] {
  if (written.length === 0) return players;
  const scores = new Map(written.map((one) => [ratedIn(one), one.score]));
  return players.map((player) => {
    const score = scores.get(ratedIn(player));
    return score === undefined ? player : { ...player, score };
  });
}
