import { figure } from '@/core/words/numbers';
import { spoken } from '@/i18n/inOneLine';

export interface SpokenPoint {
  label?: string;
  value: number;
  /** What is said in place of the value. */
  text?: string;
}

const MOST = 12;

/** A chart in words, for those who hear it. Of a long one: its first, lowest, highest and last point. */
export function spokenPoints(points: SpokenPoint[]): string {
  const values = points.map((point) => point.value);
  const telling = new Set([
    0,
    values.indexOf(Math.min(...values)),
    values.indexOf(Math.max(...values)),
    points.length - 1,
  ]);
  return spoken(
    points
      .filter((_, index) => points.length <= MOST || telling.has(index))
      .map(({ label, value, text = figure(value) }) => (label ? `${label}: ${text}` : text)),
  );
}
