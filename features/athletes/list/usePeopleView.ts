import { useListView } from '@/shell/uiKit';

import { EMPTY_PEOPLE_FILTER } from './filter';

/** What the user wants to see of a register. */
export const usePeopleView = () => useListView({ search: '', filter: EMPTY_PEOPLE_FILTER });

export type PeopleView = ReturnType<typeof usePeopleView>;
