/**
 * The options whose text holds what was typed, in their order.
 * Compiled components keep the lower-cased texts, so that a keystroke costs one pass over them.
 */
export function useMatches<T>(
  options: readonly T[],
  search: string,
  textOf: (option: T) => string,
): readonly T[] {
  const texts = options.map((option) => textOf(option).toLowerCase());
  const query = search.trim().toLowerCase();
  return query ? options.filter((_, index) => texts[index]?.includes(query)) : options;
}

/** The list without the value, or with the value at its end. */
export function toggled<T>(values: readonly T[], value: T): T[] {
  return values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
}
