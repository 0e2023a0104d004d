import type { TrendPoint } from '@/shell/uiKit';

import type { MedalMonth } from './records';

const MOST_MONTHS = 12;

/** The last year until the latest medal: the months after it would only flatten the line. */
export function trendMonths(months: readonly MedalMonth[]): MedalMonth[] {
  const last = months.map(({ total }) => total > 0).lastIndexOf(true);
  return months.slice(0, last < 0 ? undefined : last + 1).slice(-MOST_MONTHS);
}

export const toTrendPoint = ({ month, total, counts }: MedalMonth): TrendPoint => ({
  label: month,
  total,
  gold: counts.Gold,
  silver: counts.Silver,
  bronze: counts.Bronze,
});

/** Each month with all those before it. */
export function cumulated(months: readonly MedalMonth[]): MedalMonth[] {
  const sums: MedalMonth[] = [];
  for (const { month, total, counts } of months) {
    const before = sums.at(-1);
    sums.push({
      month,
      total: total + (before?.total ?? 0),
      counts: {
        Gold: counts.Gold + (before?.counts.Gold ?? 0),
        Silver: counts.Silver + (before?.counts.Silver ?? 0),
        Bronze: counts.Bronze + (before?.counts.Bronze ?? 0),
      },
    });
  }
  return sums;
}
