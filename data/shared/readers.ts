import { timeIn } from '@/core/dates/timeValues';
import { asRecord, pickArray, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';

/** The day of a server's date, with or without a time behind it. */
export const dayOf = (date: string): string => date.split(/[T ]/, 1).join('');

export const pickDay = (row: unknown, keys: Keys): string => dayOf(pickString(row, keys));

/** "HH:MM", or an empty text. */
export const pickClock = (row: unknown, keys: Keys): string => timeIn(pickString(row, keys));

/** A list that a record holds; empty where it holds none. */
export const listIn = (row: unknown, key: string): unknown[] => pickArray(asRecord(row)?.[key], []);

/** Its texts, without empty ones. */
export const textsIn = (row: unknown, key: string): string[] =>
  listIn(row, key)
    .map((text) => (typeof text === 'string' ? text.trim() : ''))
    .filter(Boolean);

export function textOrNull(row: unknown, key: string): string | null {
  return pickString(row, [key]) || null;
}

export function isSet(row: unknown, key: string): boolean {
  return asRecord(row)?.[key] === true;
}

/** The text when it is one that the app knows. */
export function oneOf<Known extends string, Other>(
  known: readonly Known[],
  row: unknown,
  key: string,
  other: Other,
): Known | Other {
  const text = pickString(row, [key]);
  return known.find((one) => one === text) ?? other;
}

const PAGING_KEYS = ['count', 'next', 'previous', 'results', 'total', 'page', 'num_pages'];

/** The rows of a page that holds nothing else; anything else as it is. */
export function unpaged(value: unknown): unknown {
  const page = asRecord(value);
  if (!page || !Array.isArray(page.results)) return value;
  return Object.keys(page).every((key) => PAGING_KEYS.includes(key)) ? page.results : value;
}

/** Whether an answer says nothing. */
export function isEmptyData(value: unknown): boolean {
  const content = unpaged(value) ?? '';
  return typeof content === 'object' ? Object.keys(content).length === 0 : content === '';
}
