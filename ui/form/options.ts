/** A record that is chosen by its name and known by its id. */
export interface NamedOption<Id extends string | number = string | number> {
  id: Id;
  name: string;
}

/** What several records were chosen to, with those of before that the list doesn't have: nobody took them away. */
export const withUnlisted = (
  chosen: readonly { id: string }[],
  listed: readonly { id: string }[],
  before: readonly string[],
): string[] => [
  ...before.filter((id) => !listed.some((one) => one.id === id)),
  ...chosen.map(({ id }) => id),
];
