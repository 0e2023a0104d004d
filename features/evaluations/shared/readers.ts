import { asRecord } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';

/** The page size of this area's lists, and the last page that is ever asked for. */
export const PAGE_SIZE = 10;
export const LAST_PAGE = 80;

/** Scores may be written as texts. */
export const scoreIn = (row: unknown, key: string) => numberIn(asRecord(row)?.[key]);
