import { monthOf } from '@/core/dates/months';
import { useToday } from '@/core/dates/useToday';

export const useThisYear = () => monthOf(useToday()).year;

/** This year and the four before it. */
export const selectableYears = (now: number) => [0, 1, 2, 3, 4].map((back) => now - back);
