import { isValidIsoDate } from '@/core/dates/dateValues';

import { dateFormat } from './dateFormat';

/** A moment as the clock here has it; a mere day is the same day everywhere. What is no date is empty. */
export function writtenMoment(text: string | null | undefined, parts: Intl.DateTimeFormatOptions): string {
  if (!text) return '';
  const date = new Date(isValidIsoDate(text) ? `${text}T00:00` : text);
  return Number.isNaN(date.getTime()) ? '' : dateFormat(parts).format(date);
}
