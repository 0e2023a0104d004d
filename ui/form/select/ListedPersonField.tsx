import { useState } from 'react';
import type { ComponentProps } from 'react';

import { useMatches } from './matches';
import type { NamedOption } from './options';
import { PersonField } from './PersonField';

interface Props extends Omit<ComponentProps<typeof PersonField>, 'search' | 'onSearchChange' | 'results'> {
  /** Everybody, namesakes told apart. */
  people: readonly NamedOption<string>[];
}

/** Somebody to choose, by typing, out of a list that has come as a whole. */
export function ListedPersonField({ people, ...field }: Props) {
  const [search, setSearch] = useState('');
  const results = useMatches(people, search, ({ name }) => name);
  return <PersonField {...field} search={search} onSearchChange={setSearch} results={results} />;
}
