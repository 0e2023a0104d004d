import { useState } from 'react';

import { useVisits } from '@/core/screenInView';
import type { Role } from '@/data/roles/records';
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
  const visits = useVisits();
  const view = useListView(START);
  const [before, remember] = useState({ asked, visits });
  if (asked !== before.asked || (asked && visits !== before.visits)) {
    remember({ asked, visits });
    view.narrow({ role: undefined });
  }
  return { ...view, role: view.asked.role ?? roleAskedFor(asked, roles) ?? '' };
}
