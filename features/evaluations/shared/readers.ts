import { asRecord, pickString } from '@/core/readers';

/** The page size of this area's lists, and the last page that is ever asked for. */
export const PAGE_SIZE = 10;
export const LAST_PAGE = 80;

/** A number that may be written as a text. */
export function numberIn(value: unknown): number | null {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && !Number.isNaN(read) ? read : null;
}

export const scoreIn = (row: unknown, key: string) => numberIn(asRecord(row)?.[key]);

/** A word that the app knows, or what stands for all others. */
export function wordIn<Word extends string, Other>(
  row: unknown,
  key: string,
  words: readonly Word[],
  other: Other,
): Word | Other {
  const said = pickString(row, [key]);
  return words.find((word) => word === said) ?? other;
}
