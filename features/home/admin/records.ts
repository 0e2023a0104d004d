import { monthKey, stepMonth } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { asRecord, pickArray, pickId, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';

/** How the players did on average in the last six whole months. */
export interface PerformanceSeries {
  /** Of the months in which anybody played. */
  average: number;
  /** The oldest month first. */
  series: number[];
  /** "Jan" to "Dec". */
  labels: string[];
}

export interface TopPerformer {
  id: string | null;
  rank: number;
  name: string;
  sport: string;
  score: number;
  /** What the score has gained or lost. */
  delta: number | null;
  iconUrl: string | null;
}

/** These answers may be the bare figure; one that is written as a text doesn't count. */
export const toFigure = (answer: unknown, keys: Keys, fallback = 0): number =>
  typeof answer === 'number' ? answer : (pickNumberOrNull(answer, keys) ?? fallback);

/** The six months before this one, the oldest first. */
export function lastMonths({ month, year }: MonthOfYear): MonthOfYear[] {
  return [-6, -5, -4, -3, -2, -1].map((delta) => stepMonth(month, year, delta));
}

/** The month’s short name; the server says "Jan". */
export function monthLabel({ month }: MonthOfYear): string {
  const key = monthKey(month);
  return key.charAt(0).toUpperCase() + key.slice(1);
}

/** Reads one month out of the answer for its year. */
export const monthFigure = (answer: unknown, label: string): number =>
  pickNumberOrNull(asRecord(asRecord(answer)?.performance_data) ?? answer, [label]) ?? 0;

/** The average to one decimal. Months without a figure don't pull it down. */
export function averageOf(series: readonly number[]): number {
  const played = series.filter((value) => value > 0);
  const sum = played.reduce((total, value) => total + value, 0);
  return played.length > 0 ? Math.round((sum / played.length) * 10) / 10 : 0;
}

const IDS = ['id', 'player_id', 'player_user_id', 'user_id', 'athlete_id', 'uuid', 'pk'];

export const toTopPerformers = (answer: unknown): TopPerformer[] =>
  pickArray(answer, ['performers', 'results', 'data']).map(toTopPerformer);

function toTopPerformer(row: unknown, position: number): TopPerformer {
  const record = asRecord(row);
  const owners = [record, record?.player, record?.user, record?.athlete];
  return {
    id: owners.map((owner) => pickId(owner, IDS)).find((id) => id !== null) ?? null,
    rank: toFigure(row, ['rank'], position + 1),
    name: pickString(row, ['name', 'full_name', 'player_name'], '—'),
    sport: pickString(row, ['sport', 'sport_name']),
    score: toFigure(row, ['points', 'score', 'performance', 'value']),
    delta: pickNumberOrNull(record?.trend, ['value', 'change', 'difference', 'percentage', 'points']),
    iconUrl: pickString(row, ['icon_url', 'avatar', 'image']) || null,
  };
}
