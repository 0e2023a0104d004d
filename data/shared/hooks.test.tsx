/*
 * Tests the shared query and write hooks, partly through the hooks of players, KPIs, roles, sports
 * and users that build on them. Most tests let the club hold back, refuse or replace an answer,
 * and look at what the hook shows in the meantime. The two about retries read from a local
 * function under fake timers instead. The club's request log tells what was really sent, so tests
 * compare it with its length before they acted.
 */
import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { ApiError, NETWORK_ERROR_STATUS } from '@/core/server/api';
import { currentSession } from '@/core/session/liveSession';
import { useDeleteKpi, useFocusAreas, useKpis } from '@/data/kpis/hooks';
import { useParents, usePlayers } from '@/data/players/hooks';
import { createRole } from '@/data/roles/calls';
import { useCreateRole, useRoles } from '@/data/roles/hooks';
import type { RoleInput } from '@/data/roles/records';
import { useSportsTeams } from '@/data/sports/hooks';
import { useSystemUsers } from '@/data/users/hooks';

import { usePagedQuery, useSessionQuery, useWrite } from './hooks';
import { renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);
const asked = (path: string) => club().requests.filter((request) => request.path.endsWith(path));

/**
 * An answer that comes when the test says so. The promise runs its callback at once, so `resolve`
 * is already the real one when it is returned.
 */
function heldAnswer() {
  let resolve = () => {};
  const promise = new Promise<void>((settle) => (resolve = settle));
  return { promise, resolve };
}

test('a search is sent when the typing rests', async () => {
  const before = asked('/personas-list/').length;
  const { result, rerender } = renderInApp(useParents, 'm' as string);
  // Each text makes a query of its own and aborts the one before. All three come within the typing
  // pause of 250 ms, so 'm' and 'mo' are called off before they are sent.
  for (const search of ['mo', 'moh']) rerender(search);
  await waitFor(() => expect(result.current.data).toBeDefined());
  const sent = asked('/personas-list/').slice(before);
  expect(sent.map(({ query }) => query.search)).toEqual(['moh']);
  const found = result.current.data;
  // The pause for 'moha' has only begun, so the finds for 'moh' stand in for it.
  rerender('moha');
  expect(result.current).toMatchObject({ data: found, isPlaceholderData: true });
});

test('a list grows page by page, and starts anew for another search', async () => {
  const { result, rerender } = renderInApp(usePlayers, {});
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(1));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  // Counting distinct ids shows that the second page brought new rows: had it repeated the first,
  // fewer than 40 would be left.
  expect(new Set(result.current.data?.pages.flatMap(({ items }) => items.map(({ id }) => id))).size).toBe(40);
  rerender({ search: 'omar' });
  expect(result.current.isPlaceholderData).toBe(true);
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(1));
});

test('a list ends where its next page has gone meanwhile', async () => {
  const { result } = renderInApp(usePlayers, {});
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(1));
  // Pages after the first are read through `pageOrEnd`, which takes this refusal for the end of
  // the list, so it must not surface as an error.
  club().twist('GET *', { status: 404, body: { detail: 'Invalid page.' }, times: 1 });
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current).toMatchObject({ hasNextPage: false, isError: false }));
});

test('a page stays while the next one loads, but not for the next user', async () => {
  const { result, rerender } = renderInApp((page: number) => useSystemUsers('', page), 1 as number);
  await waitFor(() => expect(result.current.data).toBeDefined());
  const first = result.current.data;
  const answer = heldAnswer();
  // Without `times` this holds every GET from here on, also the one asked after the next sign-in.
  club().twist('GET *', { after: answer.promise });
  rerender(2);
  expect(result.current).toMatchObject({ data: first, isPlaceholderData: true });

  act(() => currentSession().signOut());
  expect(result.current.data).toBeUndefined();
  act(() => currentSession().signIn(club().tokenFor('admin'), { id: 1 }));
  // The query is the same page 2 as before, but the first page was read in the session that has
  // ended. It must not stand in for an answer to somebody else.
  expect(result.current.data).toBeUndefined();
  answer.resolve();
  await waitFor(() => expect(result.current.data?.items).toHaveLength(10));
  expect(result.current.data).not.toEqual(first);
});

test('a deleted record leaves its lists at once, and comes back when the server refuses', async () => {
  const { result } = renderInApp(() => ({ list: useKpis(), remove: useDeleteKpi() }));
  const ids = () => result.current.list.data?.map(({ id }) => id);
  await waitFor(() => expect(ids()).toBeDefined());
  const all = ids() ?? [];
  const answer = heldAnswer();
  // The refusal is held back, so the list without the record can be seen before the club has said
  // no.
  club().twist('DELETE *', { after: answer.promise, status: 403, times: 1 });
  act(() => result.current.remove.mutate(all[0] ?? ''));
  await waitFor(() => expect(ids()).toEqual(all.slice(1)));
  answer.resolve();
  await waitFor(() => expect(result.current.remove.isError).toBe(true));
  expect(ids()).toEqual(all);
});

/**
 * Valid as it stands; the tests replace the name, and an empty one is refused with 400.
 */
const ROLE = { name: 'Scout', description: '', features: [], layoutId: null };

test('two taps send once, another record is another write, and afterwards the same counts again', async () => {
  // Each drawing writes the function anew, as without React Compiler.
  const { result, rerender } = renderInApp(() => useWrite((input: RoleInput) => createRole(input)));
  const before = asked('/').length;
  const sent = () =>
    club()
      .requests.slice(before)
      .filter(({ method }) => method === 'POST').length;
  const answer = heldAnswer();
  club().twist('POST *', { after: answer.promise, status: 500, times: 2 });
  const write = (name: string) => result.current.mutateAsync({ ...ROLE, name }).catch(() => undefined);
  const first = write('Scout');
  // The second tap comes after another drawing, and so with another function.
  rerender({});
  const under = [first, write('Scout'), write('Steward')];
  // Three calls but two requests: the repeated 'Scout' joins the one underway, while 'Steward'
  // goes out by itself.
  await waitFor(() => expect(sent()).toBe(2));
  answer.resolve();
  await act(() => Promise.all([under[0], under[2]]));
  // The first 'Scout' has failed by now, so the same input is sent again and makes the third
  // request.
  await act(() => write('Scout'));
  expect(sent()).toBe(3);
});

test('a write is done when the club has answered, and the lists follow', async () => {
  const { result } = renderInApp(() => ({ list: useRoles(), create: useCreateRole() }));
  await waitFor(() => expect(result.current.list.data).toBeDefined());
  const answer = heldAnswer();
  // Holds the read that follows the write. If the write waited for that read, the `act` below
  // would never end, as the answer is released only after it.
  club().twist('GET *', { after: answer.promise, times: 1 });
  const name = 'Kit manager';
  await act(() => result.current.create.mutateAsync({ ...ROLE, name }));
  answer.resolve();
  await waitFor(() => expect(result.current.list.data).toContainEqual(expect.objectContaining({ name })));
});

test('a list that was asked for before the write doesn’t pass for the newest one', async () => {
  const answer = heldAnswer();
  // The first read is held and will answer with no roles at all. It is still out when the role is
  // created, so its empty list is older than the write and must be replaced by a newer read.
  club().twist('GET *', { after: answer.promise, status: 200, body: { roles: [] }, times: 1 });
  const { result } = renderInApp(() => ({ list: useRoles(), create: useCreateRole() }));
  await act(() => result.current.create.mutateAsync({ ...ROLE, name: 'Groundskeeper' }));
  answer.resolve();
  await waitFor(() => expect(result.current.list.data?.length).toBeGreaterThan(1));
});

test('a refused write is told before the lists have been read again', async () => {
  const { result } = renderInApp(() => ({ list: useRoles(), create: useCreateRole() }));
  await waitFor(() => expect(result.current.list.data).toBeDefined());
  const answer = heldAnswer();
  club().twist('GET *', { after: answer.promise, times: 1 });
  await act(() =>
    expect(result.current.create.mutateAsync({ ...ROLE, name: '' })).rejects.toMatchObject({ status: 400 }),
  );
  // The refusal has arrived while the list is still being read, which also shows that a failed
  // write has the lists read again.
  expect(result.current.list.isFetching).toBe(true);
  answer.resolve();
  await waitFor(() => expect(result.current.list.isFetching).toBe(false));
});

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test.each([
  ['on a broken line', NETWORK_ERROR_STATUS],
  ['because the club was asked too often', 429],
])('what couldn’t be read again %s comes by itself later', async (_case, status) => {
  jest.useFakeTimers();
  // `reads` counts only the reads that succeed, since a broken one throws before adding to it.
  let [reads, isBroken] = [0, false];
  const read = async () => {
    if (isBroken) throw new ApiError('', status, null);
    return (reads += 1);
  };
  // Spreading touches every field of the result, and the query library draws anew only for fields
  // that were touched.
  const { result } = renderInApp(() => ({
    ...useSessionQuery({ queryKey: ['line', status], queryFn: read }),
  }));
  await pass(1);
  isBroken = true;
  act(() => void result.current.refetch());
  // Long enough for the retries to be used up: the read counts as failed, yet the first answer
  // stays in place.
  await pass(30);
  expect(result.current).toMatchObject({ data: 1, isRefetchError: true });
  isBroken = false;
  await pass(15);
  expect(result.current).toMatchObject({ data: 2, isRefetchError: false });
  // Once a read has succeeded the repeating stops, so another minute adds nothing to the two.
  await pass(60);
  expect(reads).toBe(2);
  jest.useRealTimers();
});

test('a next page that didn’t come doesn’t have the whole list read again and again', async () => {
  jest.useFakeTimers();
  const asked: number[] = [];
  const read = async (page: number) => {
    asked.push(page);
    if (page > 1) throw new ApiError('', NETWORK_ERROR_STATUS, null);
    return { items: [], nextPage: 2, total: 9 };
  };
  const { result } = renderInApp(() => ({ ...usePagedQuery({ queryKey: ['pages'], read }) }));
  await pass(1);
  act(() => void result.current.fetchNextPage());
  await pass(60);
  expect(result.current).toMatchObject({ isFetchNextPageError: true });
  // Page 2 is tried three times and then left alone. Page 1 isn't asked again, as it would be if
  // the whole list were refetched.
  expect(asked).toEqual([1, 2, 2, 2]);
  jest.useRealTimers();
});

test('a part that can’t be read doesn’t pass for an empty one', async () => {
  const sports = [
    { id: '1', name: 'Football' },
    { id: '2', name: 'Basketball' },
  ];
  // Only one of the two sports is refused, so the teams of the other arrive and the whole must
  // still be an error.
  club().twist('GET */sports-details/', { status: 403, times: 1 });
  const { result } = renderInApp(() => useSportsTeams(sports));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isError: true }));
  // Asks again only for the reads that failed; the teams already there are kept.
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.isError).toBe(false));
  expect(new Set(result.current.teams.map(({ sportName }) => sportName)).size).toBe(2);
});

test('focus areas are the metrics of a sport’s KPIs', async () => {
  // Without a sport there is nothing to ask, so the answer is an empty list at once and not
  // endless loading.
  const { result } = renderInApp(useFocusAreas, '');
  expect(result.current).toMatchObject({ areas: [], isLoading: false });
  const { result: football } = renderInApp(() => useFocusAreas('1'));
  await waitFor(() => expect(football.current.isLoading).toBe(false));
  expect(football.current.areas[0]).toEqual({
    label: expect.stringMatching(/^\S.* · \S/),
    metricId: expect.any(String),
    kpiId: expect.any(String),
  });
});

test('nothing is asked while nobody is signed in', () => {
  act(() => currentSession().signOut());
  const before = club().requests.length;
  const { result } = renderInApp(() => [usePlayers(), useKpis(), useSportsTeams([{ id: '1', name: 'x' }])]);
  // A query that may not ask is still without data, but it isn't loading, so no screen waits for
  // it.
  expect(result.current.map(({ isLoading }) => isLoading)).toEqual([false, false, false]);
  expect(club().requests).toHaveLength(before);
});
