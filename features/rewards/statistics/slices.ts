import { colors } from '@/theme';

import type { LeaderboardStatistics } from './statistics';

/** As many as can be labelled beside each other; the small ones share the last slice. */
const SLICES = 7;

export function slicesOf(sports: LeaderboardStatistics['sportsDistribution'], others: string) {
  const sorted = [...sports].sort((a, b) => b.percentage - a.percentage);
  const rest = sorted.slice(SLICES).reduce((sum, { percentage }) => sum + percentage, 0);
  const palette = [
    colors.brandInk,
    colors.purple,
    colors.green,
    colors.orange,
    colors.blueDeep,
    colors.redBright,
    colors.accentInk,
  ];
  return [
    ...sorted.slice(0, SLICES).map(({ name, percentage }, index) => ({
      label: name,
      value: percentage,
      color: palette[index] ?? colors.muted,
    })),
    ...(rest > 0 ? [{ label: others, value: rest, color: colors.muted }] : []),
  ];
}
