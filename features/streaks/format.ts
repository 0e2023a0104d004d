import { formatTime12 } from '@/core/dates/timeValues';
import { grouped } from '@/core/words/numbers';
import { currencySign } from '@/i18n/currency';
import { localDigits } from '@/i18n/localDigits';
import { translator } from '@/i18n/translator';
import { writtenMoment } from '@/i18n/writtenMoment';

const DAY = { month: 'short', day: 'numeric' } as const;
const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

export const dayAndMonth = (text?: string | null): string => localDigits(writtenMoment(text, DAY));
export const shortDate = (text?: string | null): string =>
  localDigits(writtenMoment(text, { ...DAY, year: 'numeric' }));
/** "3 May, 9:05 PM" */
export const dateAndTime = (text?: string | null): string =>
  [dayAndMonth(text), localDigits(formatTime12(writtenMoment(text, CLOCK)))]
    .filter(Boolean)
    .join(translator.t('form.comma'));

/** Points and check-ins. Days in a row keep the digits of all other figures. */
export const localNumber = (value: number): string => localDigits(grouped(value));

export function signedNumber(value: number): string {
  const size = localNumber(Math.abs(value));
  return value === 0 ? size : `${value < 0 ? '−' : '+'}${size}`;
}

export function money(faceValue: string | null, currency: string | null): string | null {
  if (!faceValue) return null;
  return currency ? `${faceValue} ${currencySign(currency)}` : faceValue;
}

/** "1.50" is 1.5×, and 10 stays 10×. */
export const multiplier = (text: string): string =>
  `${text.includes('.') ? text.replace(/\.?0*$/, '') || text : text}×`;
