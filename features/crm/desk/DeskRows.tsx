import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, FilterChips, PagedList, PrimaryAction, SearchBar, SectionHeader } from '@/shell/uiKit';
import type { IconName } from '@/ui/base/Icon';
import type { ListRow } from '@/ui/list/listing';
import type { DrawRow } from '@/ui/list/Rows';

import type { DeskList, Filters } from './useDeskList';

interface Chip {
  /** Empty for all; that one comes first. */
  value: string;
  label: string;
  icon?: IconName;
}

interface Props<Row, Asked extends Filters> {
  list: DeskList<Row, Asked>;
  /** What stands in the empty search field; without it there is none. */
  search?: string;
  /** What is done most often here: adding a record. */
  action?: { icon: IconName; label: string; onPress: () => void };
  /** A row of chips for each filter that has one. */
  chips?: Partial<Record<keyof Asked, readonly Chip[]>>;
  /** Filters of another kind. */
  filters?: ReactNode;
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
  chips = {},
  filters,
  title,
  loadingLabel,
  empty,
  children,
}: Props<Row, Asked>) {
  const { t } = useTranslation();
  const choose = (name: string, value: string) => list.filter({ [name]: value } as Partial<Asked>);
  return (
    <>
      {search && (
        <SearchBar
          placeholder={search}
          value={list.filters.search}
          onChangeText={(text) => choose('search', text)}
        />
      )}
      {action && <PrimaryAction {...action} />}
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
      {filters}
      <SectionHeader
        title={title}
        trailing={list.total === undefined ? undefined : t('crm.countTotal', { count: list.total })}
      />
      <PagedList list={list} loadingLabel={loadingLabel} empty={<EmptyState {...empty} />}>
        {children}
      </PagedList>
    </>
  );
}
