import { FilterChips, FilterLine, RetryButton } from '@/shell/uiKit';
import type { IconName, QueryState } from '@/shell/uiKit';

import type { DeskList, Filters } from './useDeskList';

interface Props<Asked extends Filters> {
  list: Pick<DeskList<unknown, Asked>, 'filters' | 'filter'>;
  /** The filter that it sets. */
  by: keyof Asked & string;
  /** The choice that takes the filter away. */
  allLabel: string;
  options: readonly { value: string; label: string; icon?: IconName }[];
  /** Where the options come from. A club that has none gets no row. */
  query?: QueryState;
}

/** A row of chips that narrows one of a desk's lists. */
export function DeskFilter<Asked extends Filters>({ list, by, allLabel, options, query }: Props<Asked>) {
  if (options.length === 0 && query?.data) return null;
  return (
    <FilterLine>
      <FilterChips
        options={[{ value: '', label: allLabel }, ...options]}
        value={String(list.filters[by])}
        onChange={(value) => list.filter({ [by]: value } as Partial<Asked>)}
      />
      {query?.isError && !query.data && query.refetch && <RetryButton onPress={query.refetch} />}
    </FilterLine>
  );
}
