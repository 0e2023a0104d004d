import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PagedList, personColor, SearchBar } from '@/shell/uiKit';
import type { Listing, ListRow } from '@/shell/uiKit';

import { activeFilterCount } from './filter';
import { PeopleFilters } from './PeopleFilters';
import { PeopleSort } from './PeopleSort';
import type { PeopleView } from './usePeopleView';

const TEXTS = {
  players: {
    title: 'athletes.allPlayers',
    loading: 'athletes.loadingPlayers',
    failed: 'athletes.loadPlayersError',
    none: 'athletes.noPlayers',
    noMatch: 'athletes.noPlayersMatch',
  },
  athletes: {
    title: 'athletes.allAthletes',
    loading: 'athletes.loadingAthletes',
    failed: 'athletes.loadAthletesError',
    none: 'athletes.noAthletes',
    noMatch: 'athletes.noAthletesMatch',
  },
} as const;

interface Props<Person> {
  kind: keyof typeof TEXTS;
  view: PeopleView;
  list: Listing<Person>;
  /** Draws a row; the colour tells it from its neighbours. */
  children: (person: Person, color: string | undefined) => ReactNode;
}

/** A list of people with all that narrows it. */
export function PeopleList<Person extends ListRow>({ kind, view, list, children }: Props<Person>) {
  const { t } = useTranslation();
  const { narrow, asked } = view;
  const { search, filter } = asked;
  const texts = TEXTS[kind];
  const narrowed = search.trim() !== '' || activeFilterCount(filter) > 0;
  return (
    <>
      <SearchBar
        placeholder={t('athletes.searchPlaceholder')}
        value={search}
        onChangeText={(text) => narrow({ search: text })}
      />
      <PeopleFilters value={filter} onChange={(changed) => narrow({ filter: changed })} />
      <PeopleSort value={filter.sortBy} onChange={(sortBy) => narrow({ filter: { ...filter, sortBy } })} />
      <PagedList
        pagerFirst
        list={list}
        title={t(texts.title)}
        count={list.total === undefined ? undefined : t('athletes.totalCount', { count: list.total })}
        loadingLabel={t(texts.loading)}
        errorTitle={t(texts.failed)}
        empty={<EmptyState icon="person_search" title={t(narrowed ? texts.noMatch : texts.none)} />}
      >
        {(person, place) => children(person, personColor(place))}
      </PagedList>
    </>
  );
}
