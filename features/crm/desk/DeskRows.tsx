import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PagedList, PrimaryAction, SearchBar, Skeleton } from '@/shell/uiKit';
import type { DrawRow, IconName, ListRow } from '@/shell/uiKit';

import type { DeskList, Filters } from './useDeskList';

interface Props<Row, Asked extends Filters> {
  list: DeskList<Row, Asked>;
  /** What stands in the empty search field; without it there is none. */
  search?: string;
  /** What is done most often here: adding a record. */
  action?: { icon?: IconName; label: string; onPress: () => void };
  /** A `DeskFilter` for each choice, and those of another kind. */
  filters: ReactNode;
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
  filters,
  title,
  loadingLabel,
  empty,
  children,
}: Props<Row, Asked>) {
  const { t } = useTranslation();
  return (
    <>
      {search && (
        <SearchBar
          placeholder={search}
          value={list.filters.search}
          onChangeText={(text) => list.filter({ search: text } as Partial<Asked>)}
        />
      )}
      {action && <PrimaryAction icon="add" {...action} />}
      {filters}
      <PagedList
        list={list}
        title={title}
        count={list.total === undefined ? undefined : t('crm.countTotal', { count: list.total })}
        aside={list.query.isLoading && list.total === undefined && <Skeleton width={56} />}
        pagerFirst
        cover={{ label: t('crm.updating'), changes: true }}
        crest
        loadingLabel={loadingLabel}
        empty={<EmptyState {...empty} />}
      >
        {children}
      </PagedList>
    </>
  );
}
