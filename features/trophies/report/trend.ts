import { perMedal } from '@/core/words/medals';
import type { TrendPoint } from '@/shell/uiKit';

import type { MedalMonth } from './records';

const MOST_MONTHS = 12;

/** The last year until the latest medal: the months after it would only flatten the line. */
export function trendMonths(months: readonly MedalMonth[]): MedalMonth[] {
  const last = months.findLastIndex(({ total }) => total > 0);
  return months.slice(0, last < 0 ? undefined : last + 1).slice(-MOST_MONTHS);
}

export const toTrendPoint = ({ month, total, counts }: MedalMonth): TrendPoint => ({
  label: month,
  total,
  ...counts,
});

/** Each month with all those before it. */
export function cumulated(months: readonly MedalMonth[]): MedalMonth[] {
  const sums: MedalMonth[] = [];
  for (const { month, total, counts } of months) {
    const before = sums.at(-1);
    sums.push({
      month,
      total: total + (before?.total ?? 0),
      counts: perMedal((medal) => counts[medal] + (before?.counts[medal] ?? 0)),
    });
  }
  return sums;
}
