import { translator } from '@/i18n/translator';

const english = new Intl.NumberFormat('en-US');
const arabic = new Intl.NumberFormat('ar-EG');

/** The nearest whole number in groups of three; "+ 0" keeps a rounded −0.4 from reading "−0". */
export const groupedNumber = (value: number): string =>
  (translator.language === 'ar' ? arabic : english).format(Math.round(value) + 0);

export function parsePercent(value: unknown): number | null {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return null;
  const read = Number(value.replace('%', ''));
  return Number.isFinite(read) ? read : null;
}
