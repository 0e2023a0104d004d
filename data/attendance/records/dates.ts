import { timeIn } from '@/core/dates/timeValues';
import { pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';

/** The day of a server's date, with or without a time behind it. */
export const dayOf = (date: string): string => date.split(/[T ]/, 1).join('');

export const pickDay = (row: unknown, keys: Keys): string => dayOf(pickString(row, keys));

/** "HH:MM", or an empty text. */
export const pickClock = (row: unknown, keys: Keys): string => timeIn(pickString(row, keys));
