import { colors } from '@/theme';

/** Whoever came later than second gets bronze. */
export function medalColor(rank: number): string {
  if (rank === 1) return colors.gold;
  return rank === 2 ? colors.silver : colors.bronze;
}
