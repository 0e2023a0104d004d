import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';
import type { NamedOption } from '@/data/shared/options';

/** Another record that one mentions; null when it has no id. */
export function reference(value: unknown): NamedOption | null {
  const id = pickId(value, ['id']);
  return id === null ? null : { id, name: pickString(value, ['name']) };
}

export const references = (list: unknown): NamedOption[] =>
  pickArray(list, []).flatMap((entry) => reference(entry) ?? []);

/** Scores may be written as texts. */
export const scoreIn = (row: unknown, key: string) => numberIn(asRecord(row)?.[key]);
