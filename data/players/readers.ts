/*
 * Turns loosely shaped fields of a player into display texts and ids. The exported readers go
 * through one helper that tries several keys in order, and they differ in how they read a single
 * value.
 */
import { asRecord, pickArray, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { firstGiven, namesOf, textOf } from '@/data/shared/rows';

/** Fields of a player come as texts, numbers or records, and each reader takes what it can use. */

const NAME_KEYS = ['name', 'title', 'letter', 'label', 'value', 'category', 'category_name'];

export function namedValue(row: unknown, keys: Keys): string {
  return firstText(row, keys, (value) => textOf(asRecord(value) ? firstGiven(value, NAME_KEYS) : value));
}

/**
 * A record gives its `id` or `pk`, while a bare value counts when it is a number or all digits:
 * "7" is taken, "4a" is passed over for the next key.
 */
export function namedId(row: unknown, keys: Keys): string {
  return firstText(row, keys, (value) => {
    if (asRecord(value)) return textOf(firstGiven(value, ['id', 'pk']));
    const text = textOf(value);
    return typeof value === 'number' || /^[0-9]+$/.test(text) ? text : '';
  });
}

/**
 * An empty reading means "try the next key". `read` is also called with undefined for an absent
 * key, so it has to accept that.
 */
function firstText(row: unknown, keys: Keys, read: (value: unknown) => string): string {
  const record = asRecord(row);
  for (const key of keys) {
    const text = read(record?.[key]);
    if (text) return text;
  }
  return '';
}

export function sportName(row: unknown): string {
  const named = firstText(row, ['sport', 'sport_name', 'sport_title'], (value) =>
    typeof value === 'string' ? value : pickString(value, ['name']),
  );
  return named || (namesOf(pickArray(row, ['sports', 'sports_list']))[0] ?? '');
}

/** Clubs write 75.5, "75.5" or "75.5kg". */
export function measure(row: unknown, keys: Keys, unit: string): string {
  const written = firstText(row, keys, (value) => {
    // "75.5KG" becomes "75.5" and then "75.5 kg". Zero and NaN are both falsy, so "0" or a word
    // falls through to the next key and finally to "—".
    const amount = Number(textOf(value).toLowerCase().replace(unit, ''));
    return amount ? `${amount} ${unit}` : '';
  });
  return written || '—';
}
