import { MONTH_KEYS } from '@/core/dates/months';
import type { Translate } from '@/i18n/translator';
import type { Tone } from '@/shell/uiKit';

/** What scores are shown against. */
export const SCORE_SCALE = 10;

export function scoreTone(score: number | null): Tone {
  if (score === null) return 'neutral';
  if (score >= 7) return 'positive';
  return score >= 5 ? 'warning' : 'negative';
}

export const rounded = (value: number) => Math.round(value * 100) / 100;

export const formatScore = (score: number | null): string => (score === null ? '—' : String(rounded(score)));

/** Inside Arabic an unseen mark keeps the sign before its number. */
export const formatTrend = (trend: number | null): string =>
  trend === null ? '—' : `\u200E${rounded(trend) > 0 ? '+' : ''}${formatScore(trend)}`;

/** "July 2025", or the year alone. */
export function periodLabel(year: number, month: number, t: Translate): string {
  const key = MONTH_KEYS[month - 1];
  return key ? `${t(`dates.months.${key}`)} ${year}` : String(year);
}

/** The server writes "2025-07"; what is no such period stays as it is. */
export function formatPeriod(period: string, t: Translate): string {
  const [year, month] = period.split('-').map(Number);
  return year && month ? periodLabel(year, month, t) : period;
}
