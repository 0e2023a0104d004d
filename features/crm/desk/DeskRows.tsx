import type { ComponentProps, ReactNode } from 'react';

import {
  EmptyState,
  FilterCard,
  FilterChips,
  FilterLine,
  FilterPicker,
  ListTools,
  PagedList,
} from '@/shell/uiKit';
import type { DrawRow, IconName, ListRow, QueryState } from '@/shell/uiKit';

import type { DeskList, Filters } from './useDeskList';

interface Chip {
  /** Empty for all; that one comes first. */
  value: string;
  label: string;
  icon?: IconName;
}

interface Picker {
  icon?: IconName;
  label: string;
  allLabel: string;
  options: readonly { id: string; label: string }[];
  /** Where the options come from. A club that has none gets no picker. */
  query?: QueryState;
}

interface Props<Row, Asked extends Filters> {
  list: DeskList<Row, Asked>;
  /** What stands in the empty search field; without it there is none. */
  search?: string;
  /** What is done most often here: adding a record. */
  action?: { icon?: IconName; label: string; onPress: () => void };
  /** Filters that are chosen from a list. */
  pickers?: Partial<Record<keyof Asked, Picker>>;
  /** The filter that is used most, each choice a chip. */
  chips?: Partial<Record<keyof Asked, readonly Chip[]>>;
  /** Filters that need more room, folded behind a button. */
  folded?: Omit<ComponentProps<typeof FilterCard>, 'beside'>;
  /** What a chosen filter asks for besides. */
  below?: ReactNode;
  title: string;
  loadingLabel: string;
  empty: { icon: IconName; title: string; hint: string };
  children: DrawRow<Row>;
}

/** One list of a desk, with all that finds its records and adds to them. */
export function DeskRows<Row extends ListRow, Asked extends Filters>({
  list,
  search,
  action,
  pickers = {},
  chips = {},
  folded,
  below,
  title,
  loadingLabel,
  empty,
  children,
}: Props<Row, Asked>) {
  const choose = (name: string, value: string) => list.filter({ [name]: value } as Partial<Asked>);
  const line = (
    <>
      {Object.entries<Picker | undefined>(pickers).map(
        ([name, picker]) =>
          picker &&
          (picker.options.length > 0 || !picker.query?.data) && (
            <FilterPicker
              key={name}
              {...picker}
              value={String(list.filters[name]) || null}
              onChange={(value) => choose(name, value ?? '')}
            />
          ),
      )}
      {Object.entries<readonly Chip[] | undefined>(chips).map(
        ([name, options]) =>
          options && (
            <FilterChips
              key={name}
              options={options}
              value={String(list.filters[name])}
              onChange={(value) => choose(name, value)}
            />
          ),
      )}
    </>
  );
  return (
    <>
      <ListTools
        search={
          search
            ? {
                placeholder: search,
                value: list.filters.search ?? '',
                onChange: (text) => choose('search', text),
              }
            : undefined
        }
        action={action}
      >
        {folded ? <FilterCard {...folded} beside={line} /> : <FilterLine>{line}</FilterLine>}
      </ListTools>
      {below}
      <PagedList list={list} title={title} loadingLabel={loadingLabel} empty={<EmptyState {...empty} />}>
        {children}
      </PagedList>
    </>
  );
}
