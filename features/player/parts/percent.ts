import { asRecord } from '@/core/server/readers';
import { figure, numberIn } from '@/core/words/numbers';
import { textOf } from '@/data/shared/rows';

/** A share in per cent, whether it came as 75, "75" or "75%". */
export function toPercent(value: unknown): number {
  const read = typeof value === 'string' ? parseFloat(value.replace('%', '')) : value;
  return typeof read === 'number' && Number.isFinite(read) ? Math.min(Math.max(read, 0), 100) : 0;
}

/** The same in words, as the server puts it; a bare number gets its sign. */
export function percentText(row: unknown, key: string, missing: string): string {
  const value = asRecord(row)?.[key];
  const share = numberIn(value);
  return share === null ? textOf(value) || missing : `${figure(share)}%`;
}
