import { useState } from 'react';

import type { Role } from '@/data/roles/records';
import { useArrival } from '@/shell/arrival';
import { useParams } from '@/shell/params';
import { useListView } from '@/shell/uiKit';

import { EMPTY_SYSTEM_USER_FILTER } from './filter';
import { roleAskedFor } from './listedRoles';

const START = {
  search: '',
  filter: EMPTY_SYSTEM_USER_FILTER,
  /** Empty for everybody; undefined until the user chooses, and then the address does. */
  role: undefined as string | undefined,
};

/** What the user wants to see of the accounts. */
export function useUsersView(roles: readonly Role[]) {
  const { role: asked } = useParams('/members');
  const arrival = useArrival();
  const view = useListView(START);
  const [before, remember] = useState({ asked, arrival });
  if (asked !== before.asked || (asked && arrival !== before.arrival)) {
    remember({ asked, arrival });
    view.narrow({ role: undefined });
  }
  return { ...view, role: view.asked.role ?? roleAskedFor(asked, roles) ?? '' };
}
