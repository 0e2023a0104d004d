import { isValidIsoDate } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { timeIn } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { asRecord, pickId, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';

/** Empty when there is none: what stands for it on the screen must never be saved. */
export function readName(row: unknown, more: Keys = []): string {
  const whole = pickString(row, ['name', 'full_name', 'title', 'username', ...more]);
  return whole || `${pickString(row, ['first_name'])} ${pickString(row, ['last_name'])}`.trim();
}

/** The name of a related record, which may also stand there by its name alone. */
export function readRelatedName(row: unknown, keys: Keys): string {
  return firstOf(row, keys, (found) => (typeof found === 'string' ? found : readName(found)));
}

/** `mentionedId` for a record that may stand under several keys. */
export function readRelatedId(row: unknown, keys: Keys): string {
  return firstOf(row, keys, (found) => pickId(asRecord(found) ?? { id: found }, ['id', 'pk'], ''));
}

/** Choices that the server offers. */
export const readOptions = (rows: readonly unknown[], names: Keys = []): NamedOption[] =>
  toOptions(rows, ['id', 'pk', 'value', 'key'], (row) =>
    readName(row, [...names, 'label', 'display_name', 'value']),
  );

/** The first that names a day, alone or with a time behind it: a key may also hold a time alone. */
export const readDate = (row: unknown, keys: Keys): IsoDate =>
  firstText(row, keys, (text) => {
    const [day = ''] = text.split(/[T ]/, 1);
    return isValidIsoDate(day) ? day : '';
  });

export const readTime = (row: unknown, keys: Keys): TimeOfDay => firstText(row, keys, timeIn);

/** "In Progress", "in-progress" and "in_progress" are one code. */
export const readStatus = (row: unknown, keys: Keys, fallback = ''): string =>
  pickString(row, keys, fallback)
    .trim()
    .toLowerCase()
    .replace(/[\s-]+/g, '_');

const FLAGS: Readonly<Record<string, boolean>> = { true: true, yes: true, false: false, no: false };

/** Unlike `pickBoolean` it takes 1 and 0 for no answer, and asks the next key. */
export function readFlag(row: unknown, keys: Keys, fallback = false): boolean {
  for (const key of keys) {
    const found = asRecord(row)?.[key];
    const flag = typeof found === 'string' ? FLAGS[found.toLowerCase()] : found;
    if (typeof flag === 'boolean') return flag;
  }
  return fallback;
}

function firstOf(row: unknown, keys: Keys, read: (found: unknown) => string): string {
  for (const key of keys) {
    const text = read(asRecord(row)?.[key]);
    if (text) return text;
  }
  return '';
}

const firstText = (row: unknown, keys: Keys, read: (text: string) => string) =>
  firstOf(row, keys, (found) => (typeof found === 'string' ? read(found) : ''));
