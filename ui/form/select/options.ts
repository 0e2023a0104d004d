/** A record that is chosen by its name and known by its id. */
export interface NamedOption<Id extends string | number = string | number> {
  id: Id;
  name: string;
}

/**
 * What several records were chosen to, with those of before that the list doesn't have: nobody took them away. Each
 * keeps its place, which may say who comes first.
 */
export function withUnlisted(
  chosen: readonly { id: string }[],
  listed: readonly { id: string }[],
  before: readonly string[],
): string[] {
  const [ids, known] = [chosen, listed].map((records) => new Set(records.map(({ id }) => id)));
  const kept = before.filter((id) => ids?.has(id) || !known?.has(id));
  return [...new Set([...kept, ...(ids ?? [])])];
}
