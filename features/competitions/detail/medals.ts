import { medalOfRank } from '@/core/words/medals';
import { colors } from '@/theme';

/** Whoever came later than second gets bronze. */
export const medalColor = (rank: number): string => colors[medalOfRank(rank) ?? 'bronze'];
