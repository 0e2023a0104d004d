import { numberIn } from '@/core/numbers';
import { asRecord } from '@/core/readers';

/** The page size of this area's lists, and the last page that is ever asked for. */
export const PAGE_SIZE = 10;
export const LAST_PAGE = 80;

/** Scores may be written as texts. */
export const scoreIn = (row: unknown, key: string) => numberIn(asRecord(row)?.[key]);
