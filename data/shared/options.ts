import { pickId, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';

/** One choice of a lookup list or a picker. */
export interface NamedOption<Id extends string | number = string> {
  id: Id;
  name: string;
}

export const idsOf = <Id>(options: readonly { id: Id }[]): Id[] => options.map(({ id }) => id);

/** What a record names by two lists, one of ids and one of names. */
export const namedBy = (ids: readonly (string | number)[], names: readonly string[]): NamedOption[] =>
  ids.map((id, place) => ({ id: String(id), name: names[place] ?? '' }));

/** What a list offers, and after it what is stored though the list doesn't have it any more: it can be kept. */
export function withStored<Row extends NamedOption, Stored extends NamedOption>(
  offered: readonly Row[],
  stored: readonly Stored[],
): (Row | Stored)[] {
  const known = new Set(idsOf(offered));
  return [...offered, ...stored.filter(({ id }) => !known.has(id))];
}

/**
 * What is chosen after a tick. What is stored stays as it is and where it is: the list may know it by another name. What
 * came without an id is none of the chosen, though its place may read like one.
 */
export function afterTick<Row extends NamedOption, Stored extends NamedOption & { noId?: true }>(
  stored: readonly Stored[] = [],
  chosen: readonly Row[],
): (Row | Stored)[] {
  const ids = new Set(idsOf(chosen));
  return withStored(
    stored.filter(({ id, noId }) => !noId && ids.has(id)),
    chosen,
  );
}

/** Somebody to choose. */
export interface Person extends NamedOption {
  phone?: string;
  sport?: string;
  /** In the team, or in the club. */
  position?: string;
  /** What the register says of a namesake, in as few words as tell him apart: "Padel". */
  detail?: string;
}

/** What tells people of one name apart, for labels. */
export const byPerson = ({ id, name, phone = '', sport = '', position = '', detail }: Person) => ({
  id,
  name,
  detail: detail === undefined ? [phone, sport, position] : ['', detail, position],
});

/** Reads a lookup. A choice is written by its id, so a row without one isn't offered; a bare text is its own id. */
export function toOptions(
  rows: readonly unknown[],
  ids: Keys,
  nameOf: (row: unknown) => string,
): NamedOption[] {
  return rows.flatMap((row) => {
    if (typeof row === 'string') return row ? [{ id: row, name: row }] : [];
    const id = pickId(row, ids);
    const name = nameOf(row);
    return id !== null && name ? [{ id, name }] : [];
  });
}

/** Reads a lookup whose choices are written as numbers. */
export function toNumberedOptions(rows: readonly unknown[], names: Keys = ['name']): NamedOption<number>[] {
  return rows
    .map((row) => ({ id: pickNumber(row, ['id']), name: pickString(row, names) }))
    .filter(({ id, name }) => id > 0 && name !== '');
}

/** The id that a stored name stands for. A name that several bear stands for none of them. */
export function idOfName<Id>(options: readonly { id: Id; name: string }[], name: string): Id | undefined {
  const [found, ...others] = options.filter((option) => option.name === name);
  return others.length === 0 ? found?.id : undefined;
}
