import { comparable } from '@/core/words/searchText';

/**
 * The options whose text holds what was typed, in their order.
 * Compiled components keep the texts that are compared, so that a keystroke costs one pass over them.
 */
export function useMatches<T>(
  options: readonly T[],
  search: string,
  textOf: (option: T) => string,
): readonly T[] {
  const texts = options.map((option) => comparable(textOf(option)));
  const query = comparable(search).trim();
  return query ? options.filter((_, index) => texts[index]?.includes(query)) : options;
}

export const allIn = <T>(values: readonly T[], shown: readonly T[]): boolean => {
  const chosen = new Set(values);
  return shown.length > 0 && shown.every((value) => chosen.has(value));
};

/** Takes or drops what is shown. What a search hides stays as it is. */
export function allToggled<T>(values: readonly T[], shown: readonly T[]): T[] {
  const listed = new Set(shown);
  const others = values.filter((value) => !listed.has(value));
  const chosen = new Set(values);
  return allIn(values, shown) ? others : [...values, ...shown.filter((value) => !chosen.has(value))];
}

/** The list without the value, or with the value at its end. */
export function toggled<T>(values: readonly T[], value: T): T[] {
  return values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
}
