import { readTimestamp } from '@/core/dates/dateValues';

import { formatted } from './dateFormat';
import { DOT } from './inOneLine';

/** A moment as the clock here has it; a mere day is the same day everywhere. What is no date is empty. */
export function writtenMoment(text: string | null | undefined, parts: Intl.DateTimeFormatOptions): string {
  const moment = readTimestamp(text?.trim() ?? '');
  return moment ? formatted(moment, parts) : '';
}

const DAY = { day: '2-digit', month: 'short', year: 'numeric' } as const;
const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

/**
 * "05 Mar 2026 · 14:30"; what is no timestamp stays as it is. Inside a line that has such a point already, something
 * else may stand `between`.
 */
export function longMoment(text = '', between = DOT): string {
  const day = writtenMoment(text, DAY);
  return day ? day + between + writtenMoment(text, CLOCK) : text.trim();
}

/** The same for whoever has nothing else to say in its line; always in the language in use. */
export const formatDateTime = (text?: string): string => longMoment(text);
