/*
 * Writes percentages as text, with a dash where there is none.
 */
import { figure } from '@/core/words/numbers';

type Percent = number | null | undefined;

/** With its decimals, three at most. */
export const exactPercent = (value: Percent): string =>
  typeof value === 'number' ? `${figure(value)}%` : '—';

/**
 * Null, undefined and 0 skip the rounding: 84.6 gives "85%", 0 gives "0%".
 */
export const percentText = (value: Percent): string => exactPercent(value && Math.round(value));
