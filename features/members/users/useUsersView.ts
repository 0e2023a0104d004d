import { useState } from 'react';

import type { Role } from '@/data/roles/records';
import { useParams } from '@/shell/params';

import { EMPTY_USER_FILTER } from './filter';
import { roleAskedFor } from './roleChips';

const START = {
  search: '',
  filter: EMPTY_USER_FILTER,
  /** Empty for everybody; undefined until the user chooses, and then the address does. */
  role: undefined as string | undefined,
  /** Counted from 0. */
  page: 0,
};

/** What the user wants to see of the accounts. Whoever narrows them begins at the first page. */
export function useUsersView(roles: readonly Role[]) {
  const { role: asked } = useParams('/members');
  const [{ askedBefore, ...view }, setView] = useState({ ...START, askedBefore: asked });
  if (asked !== askedBefore) {
    setView({ ...view, askedBefore: asked, role: undefined, page: 0 });
  }
  const roleAsked = roleAskedFor(asked, roles);
  return {
    ...view,
    roleAsked,
    role: view.role ?? roleAsked ?? '',
    narrow: (changes: Partial<Pick<typeof START, 'search' | 'filter' | 'role'>>) =>
      setView((current) => ({ ...current, ...changes, page: 0 })),
    turnTo: (page: number) => setView((current) => ({ ...current, page })),
  };
}
