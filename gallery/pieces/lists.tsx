/*
 * Shows the paged list in its endless, paged, on-demand and failing forms, all fed by one
 * simulated register of people. `usePeople` filters the register and serves it in slices through
 * an infinite query, with a delay and, if asked, an error on a chosen page. Each piece turns that
 * query into a list with `endless` or `usePagesAhead` and hands it to `PagedList`. The search text
 * is part of the query key, so a new search starts a new set of pages.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';

import type { GalleryPiece } from '@/gallery/registry';
import { endless } from '@/ui/list/listing';
import { ListTools } from '@/ui/list/ListTools';
import { PagedList } from '@/ui/list/PagedList';
import { usePagesAhead } from '@/ui/list/usePagesAhead';
import { useListView } from '@/ui/list/useListView';
import { FilterPicker } from '@/ui/module/FilterPicker';
import { EmptyState } from '@/ui/state/EmptyState';
import { FilterCard } from '@/ui/surface/FilterCard';
import { PeopleCard } from '@/ui/surface/PeopleCard';

/**
 * People per request to the register. The pager below shows 8 at a time, so its pages and these do
 * not line up.
 */
const PAGE = 20;
const NAMES = ['Omar Hassan', 'Layla Nabil', 'Youssef Adel', 'مريم فؤاد', 'Nour El-Din Abdelrahman'];
/**
 * The five names repeat, and the number in front tells the copies apart: index 0 gives '1 Omar
 * Hassan' and index 5 gives '6 Omar Hassan'.
 */
const PEOPLE = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index),
  name: `${index + 1} ${NAMES[index % NAMES.length]}`,
  imageUrl: null,
}));

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** A register that answers as a club does: page by page, after a while, and not always. */
function usePeople(search = '', failingPage = -1) {
  // Ignores case, and '' matches everyone. The number is part of the name, so searching for '42'
  // finds people as well.
  const found = PEOPLE.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  return useInfiniteQuery({
    queryKey: ['gallery', search, failingPage],
    queryFn: async ({ pageParam }) => {
      await wait(200);
      // Pages count from 0, so the default of -1 never fails. With retries off, the error reaches
      // the list after this one attempt.
      if (pageParam === failingPage) throw new Error('The register is closed.');
      // Page 2 takes indexes 40 to 59. The total counts all matches, not just this slice.
      return { items: found.slice(pageParam * PAGE, (pageParam + 1) * PAGE), total: found.length };
    },
    initialPageParam: 0,
    // The number of pages loaded is also the index of the next one. 'omar' matches 1000 people:
    // after 49 pages, 980 is below 1000 and page 49 follows; after 50 the two are equal, and
    // `null` ends the list.
    getNextPageParam: (_page, pages) => (pages.length * PAGE < found.length ? pages.length : null),
    // Keeps the previous search's people on show until the new ones arrive, instead of emptying
    // the list at each key press.
    placeholderData: (last) => last,
    retry: false,
  });
}

const words = { loadingLabel: 'Loading people', empty: <EmptyState title="Nobody of that name" /> };

function Endless() {
  const [search, setSearch] = useState('');
  return (
    <>
      <ListTools search={{ placeholder: 'Search people', value: search, onChange: setSearch }} />
      <PagedList {...words} title="People" list={endless(usePeople(search))}>
        {(person) => <PeopleCard person={person} onOpen={() => {}} />}
      </PagedList>
    </>
  );
}

function WithPager() {
  const view = useListView({ search: '', status: '' });
  // Only `search` reaches the register. `status` feeds the filter card, whose count is 1 with a
  // status chosen and 0 without.
  const { search, status } = view.asked;
  const list = usePagesAhead(usePeople(search), view, { size: 8, ahead: 2 });
  return (
    <>
      <ListTools
        search={{
          placeholder: 'Search people',
          value: search,
          onChange: (text) => view.narrow({ search: text }),
        }}
      >
        <FilterCard title="Filters" count={Number(status !== '')} onClear={() => view.narrow({ status: '' })}>
          <FilterPicker
            boxed
            label="Status"
            allLabel="All People"
            options={['Active', 'Renewal due', 'Inactive'].map((label) => ({ id: label, label }))}
            value={status || null}
            onChange={(chosen) => view.narrow({ status: chosen ?? '' })}
          />
        </FilterCard>
      </ListTools>
      <PagedList
        {...words}
        title="All People"
        count={`${list.total ?? '—'} total`}
        list={list}
        cover={{ label: 'Updating…', changes: true }}
        pagerFirst
      >
        {(person) => <PeopleCard person={person} onOpen={undefined} />}
      </PagedList>
    </>
  );
}

/**
 * Asks with the same defaults as an empty search elsewhere, so under one query client it shares
 * their cached pages.
 */
const OnDemand = () => (
  <PagedList
    {...words}
    icon="groups"
    title="People"
    subtitle="Who belongs to the club"
    count={PEOPLE.length}
    more={{ label: 'Load more' }}
    list={endless(usePeople())}
  >
    {(person) => <PeopleCard person={person} onOpen={undefined} />}
  </PagedList>
);

/**
 * Page 0 fails before anybody is shown; page 1 fails once the first 20 people are there. The
 * failing page is in the query key, which keeps the two cases from sharing a cache.
 */
const Failing = ({ page }: { page: number }) => (
  <PagedList {...words} compact list={endless(usePeople('omar', page))}>
    {(person) => <PeopleCard person={person} onOpen={undefined} />}
  </PagedList>
);

export const pieces: GalleryPiece[] = [
  { name: 'PagedList', render: () => <Endless /> },
  { name: 'PagedList with a pager', render: () => <WithPager /> },
  { name: 'PagedList that goes on when it is asked to', render: () => <OnDemand /> },
  {
    name: 'PagedList that fails',
    render: () => (
      <>
        <Failing page={0} />
        <Failing page={1} />
      </>
    ),
  },
];
