import { grouped } from '@/core/words/numbers';
import { writtenMoment } from '@/i18n/writtenMoment';

const DAY = { month: 'short', day: 'numeric' } as const;

export const dayAndMonth = (text?: string | null): string => writtenMoment(text, DAY);
export const shortDate = (text?: string | null): string => writtenMoment(text, { ...DAY, year: 'numeric' });
export const dateAndTime = (text?: string | null): string =>
  writtenMoment(text, { ...DAY, hour: 'numeric', minute: '2-digit' });

export function signedNumber(value: number): string {
  const size = grouped(Math.abs(value));
  return value === 0 ? size : `${value < 0 ? '−' : '+'}${size}`;
}

export const money = (faceValue: string | null, currency: string | null): string | null =>
  faceValue ? [faceValue, currency].filter(Boolean).join(' ') : null;

/** "1.50" is 1.5×, and 10 stays 10×. */
export const multiplier = (text: string): string =>
  `${text.includes('.') ? text.replace(/\.?0*$/, '') || text : text}×`;
