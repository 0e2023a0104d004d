import { Fragment, useDeferredValue, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, EmptyState, QueryBoundary, SearchBar, SectionHeader } from '@/shell/uiKit';
import { themedValue } from '@/theme';
import { Pager } from '@/ui/dashboard/Pager';

import { activeFilterCount } from './filter';
import { PeopleFilters } from './PeopleFilters';
import { PeopleSort } from './PeopleSort';
import type { PeoplePages, PeopleView } from './usePeople';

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

/** Behind the initials of those without a photo, in turn. */
const AVATAR_COLORS = themedValue((palette) => [
  palette.navy,
  palette.green,
  palette.purple,
  palette.blue,
  palette.orange,
  palette.red,
  palette.goldDeep,
]);

interface Props<Person> {
  kind: keyof typeof TEXTS;
  view: PeopleView;
  pages: PeoplePages<Person>;
  /** Draws a row; the colour tells it from its neighbours. */
  children: (person: Person, color: string | undefined) => ReactNode;
}

/** A list of people with all that narrows it. */
export function PeopleList<Person>({ kind, view, pages, children }: Props<Person>) {
  const { t } = useTranslation();
  const { search, filter, narrow } = view;
  const { people, total, page, pageCount, outdated, query } = pages;
  const [height, setHeight] = useState(0);
  // Drawn in small pieces, so that not even a slow phone holds back a tap or a scroll for them.
  const rows = useDeferredValue(people, []);
  const isDrawn = rows.length > 0 || people.length === 0;
  const texts = TEXTS[kind];
  const narrowed = search.trim() !== '' || activeFilterCount(filter) > 0;
  const loading = t(texts.loading);
  return (
    <>
      <SearchBar
        placeholder={t('athletes.searchPlaceholder')}
        value={search}
        onChangeText={(text) => narrow({ search: text })}
      />
      <PeopleFilters value={filter} onChange={(changed) => narrow({ filter: changed })} />
      <PeopleSort value={filter.sortBy} onChange={(sortBy) => narrow({ filter: { ...filter, sortBy } })} />
      <SectionHeader
        title={t(texts.title)}
        trailing={total === undefined ? undefined : t('athletes.totalCount', { count: total })}
      />
      {pageCount > 1 && <Pager page={page} pageCount={pageCount} onChange={view.turnTo} />}
      <QueryBoundary
        query={{ ...query, isLoading: query.isLoading || !isDrawn }}
        loadingLabel={loading}
        errorTitle={t(texts.failed)}
        empty={
          people.length === 0 && (
            <EmptyState icon="person_search" title={t(narrowed ? texts.noMatch : texts.none)} />
          )
        }
        skeleton={
          height === 0 ? undefined : (
            // As high as the page before: what stands under the finger must not move.
            <BrandLoader size={72} label={loading} style={[styles.loader, { minHeight: height }]} />
          )
        }
      >
        <View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.rows, outdated && styles.outdated]}
        >
          {rows.map((person, place) => (
            // Turning the page keeps the cards and changes what they say, which is quicker than new ones.
            <Fragment key={place}>{children(person, AVATAR_COLORS[place % AVATAR_COLORS.length])}</Fragment>
          ))}
        </View>
      </QueryBoundary>
    </>
  );
}

const styles = StyleSheet.create({
  loader: { paddingTop: 40 },
  rows: { gap: 10 },
  outdated: { opacity: 0.5 },
});
