import { useState } from 'react';

import { EMPTY_PEOPLE_FILTER } from './filter';

const START = { search: '', filter: EMPTY_PEOPLE_FILTER, page: 0 };

/** What the user wants to see of a list. Whoever narrows it begins at its first page. */
export function usePeopleView() {
  const [view, setView] = useState(START);
  return {
    ...view,
    narrow: (changes: Partial<Pick<typeof START, 'search' | 'filter'>>) =>
      setView((current) => ({ ...current, ...changes, page: 0 })),
    turnTo: (page: number) => setView((current) => ({ ...current, page })),
  };
}

export type PeopleView = ReturnType<typeof usePeopleView>;
