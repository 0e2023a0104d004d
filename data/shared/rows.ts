import { asRecord, pickId, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { translator } from '@/i18n/translator';

export interface RowId {
  id: string;
  /** The row came without an id, and this one only tells it apart in its list: nothing may be opened or written by it. */
  noId?: true;
}

/** Reads a row's id; `position` stands in for one that is missing. */
export function rowId(row: unknown, keys: Keys, position: number): RowId {
  const id = pickId(row, keys);
  return id === null ? { id: String(position), noId: true } : { id };
}

/** For calls that take ids as numbers wherever they are some. */
export const idSent = (id: string): number | string => Number(id) || id;

export const recordAmong = <Row extends RowId>(rows: readonly Row[], id: string): Row | undefined =>
  rows.find((row) => row.id === id && !row.noId);

/** The record in a list that was just read; it may have been deleted meanwhile. */
export function recordIn<Row extends RowId>(rows: readonly Row[], id: string): Row {
  const found = recordAmong(rows, id);
  if (!found) throw new Error(translator.t('failures.gone'));
  return found;
}

/** A row as an edit leaves it: what the edit doesn't name stays. */
export const withChanges = <Row extends object>(row: Row, changes: Partial<Row>): Row => ({
  ...row,
  ...Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)),
});

export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

/** What stands under the first of the keys that the row has at all. */
export function firstGiven(row: unknown, keys: Keys): unknown {
  const record = asRecord(row);
  const key = keys.find((name) => record?.[name] !== null && record?.[name] !== undefined);
  return key && record?.[key];
}

/** The first of the keys that is there decides; when it holds no name, the first and last names do. */
export function personName(row: unknown, keys: Keys = ['name', 'full_name'], fallback = '—'): string {
  const whole = firstGiven(row, keys);
  if (typeof whole === 'string' && whole !== '') return whole;
  return `${pickString(row, ['first_name'])} ${pickString(row, ['last_name'])}`.trim() || fallback;
}

/** What a field holds of a name: the dash that stands for a missing one isn't one. */
export const writtenName = (name: string): string => (name === '—' ? '' : name);

/** Somebody whom another record mentions, by a record or by the name alone. */
export const mentionedPerson = (person: unknown): string =>
  typeof person === 'string' ? person : personName(person, undefined, '');

/** The id of a record that another one mentions: 3 in { team: { id: 3 } }, { team_id: 3 } and { team: 3 }. */
export const mentionedId = (row: unknown, key: string): string =>
  pickId(asRecord(row)?.[key], ['id', 'pk']) ?? pickId(row, [`${key}_id`, key], '');

/** The same where a text is a name, and no id: { team: 'U14' }. */
export const numberedId = (row: unknown, key: string): string =>
  pickId(asRecord(row)?.[key], ['id', 'pk']) ??
  pickId(row, [`${key}_id`]) ??
  String(pickNumberOrNull(row, [key]) ?? '');

/** The id of an entry in a list of records, or of their ids. */
export const entryId = (entry: unknown): string | null =>
  typeof entry === 'number' ? `${entry}` : pickId(entry, ['id']);

/** The names in a list of texts and records. */
export function namesOf(
  list: readonly unknown[],
  keys: Keys = ['name', 'title', 'sport_name', 'label'],
): string[] {
  return list.map((entry) => (typeof entry === 'string' ? entry : pickString(entry, keys))).filter(Boolean);
}

/** The names of a list; where there is none, the one name that stands in its place. */
export const namesOr = (names: string[], single: string): string[] =>
  names.length > 0 || !single ? names : [single];

/** Accounts may have a user name and no other. */
export function userName(row: unknown): string {
  return personName(row, ['name', 'full_name', 'username']);
}

/** People count as active until the server says otherwise. */
export function isActiveFlag(row: unknown): boolean {
  const record = asRecord(row);
  for (const key of ['is_active', 'active', 'status']) {
    const found = record?.[key];
    if (typeof found === 'boolean') return found;
    if (typeof found === 'string') return found === 'true' || found.toLowerCase() === 'active';
  }
  return true;
}
