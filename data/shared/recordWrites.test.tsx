import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { getPlayers } from '@/data/players/calls';
import {
  useAthletes,
  useDeletePlayer,
  usePlayers,
  useStarCategories,
  useUpdatePlayerStar,
} from '@/data/players/hooks';
import { useRemovePlayerFromTeam, useSetCaptain, useTeamPlayers } from '@/data/teams/hooks';
import { useDeactivateSystemUser, useReactivateSystemUser } from '@/data/users/hooks';

import { renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);
const asked = (path: string) => club().requests.filter((request) => request.path.endsWith(path)).length;

function heldAnswer() {
  let resolve = () => {};
  const promise = new Promise<void>((settle) => (resolve = settle));
  return { promise, resolve };
}

test('a small change stands in every list at once and stays there, without one of them being read again', async () => {
  const { result } = renderInApp(() => ({
    players: usePlayers(),
    athletes: useAthletes(),
    categories: useStarCategories(),
    star: useUpdatePlayerStar(),
  }));
  const rows = () => {
    const { players, athletes } = result.current;
    return [players, athletes].map((list) => list.data?.pages[0]?.items[0]);
  };
  await waitFor(() => expect([...rows(), result.current.categories.data].every(Boolean)).toBe(true));
  const [player] = rows();
  const { id, name } = result.current.categories.data?.[1] ?? {};
  const before = club().requests.length;
  const answer = heldAnswer();
  club().twist('PATCH *', { after: answer.promise, times: 1 });
  const star = { playerId: player?.id ?? '', isStarred: true, starCategoryId: id ?? '' };
  let saved: Promise<unknown> | undefined;
  act(() => {
    saved = result.current.star.mutateAsync(star);
  });
  await waitFor(() => expect(rows()[0]?.starred).toBe(star.isStarred));
  answer.resolve();
  await act(() => saved);
  expect(rows().map((row) => [row?.starred, row?.category])).toEqual([
    [true, name],
    [true, name],
  ]);
  expect(club().requests.length).toBe(before + 1);
});

test('whoever moves up when a player is deleted is not skipped', async () => {
  const { result } = renderInApp(() => ({ players: usePlayers(), remove: useDeletePlayer() }));
  const pages = () => result.current.players.data?.pages ?? [];
  const more = () => act(() => result.current.players.fetchNextPage());
  await waitFor(() => expect(pages()).toHaveLength(1));
  while (pages().length < 4) await more();

  await act(() => result.current.remove.mutateAsync(pages()[2]?.items[0]?.id ?? ''));
  await waitFor(() => expect(result.current.players.isFetching).toBe(false));
  await more();
  const registered = await Promise.all(pages().map((_page, index) => getPlayers(index + 1)));
  const idsOf = (list: typeof registered) => list.flatMap(({ items }) => items.map(({ id }) => id));
  expect(idsOf(pages())).toEqual(idsOf(registered));
});

test('a list is read again while a tap on it is still under way, and the tap stays', async () => {
  const { result } = renderInApp(() => ({
    roster: useTeamPlayers('1'),
    captain: useSetCaptain('1'),
    remove: useRemovePlayerFromTeam('1'),
  }));
  const captains = () => result.current.roster.data?.flatMap((row) => (row.isCaptain ? row.id : []));
  await waitFor(() => expect(captains()).toBeDefined());
  const [first, second] = result.current.roster.data ?? [];
  const answer = heldAnswer();
  club().twist('PATCH *', { after: answer.promise, times: 1 });
  act(() => result.current.captain.mutate({ playerId: first?.id ?? '', isCaptain: true }));
  await waitFor(() => expect(club().requests.at(-1)?.method).toBe('PATCH'));
  const before = asked('/players-list/1/');
  await act(() => result.current.remove.mutateAsync(second?.id ?? ''));
  await waitFor(() => expect(result.current.roster.isFetching).toBe(false));
  expect(asked('/players-list/1/')).toBe(before + 1);
  expect(captains()).toContain(first?.id);
  answer.resolve();
});

test('of two refused taps in one list nothing stays', async () => {
  const { result } = renderInApp(() => ({ players: usePlayers(), star: useUpdatePlayerStar() }));
  const rows = () => result.current.players.data?.pages[0]?.items ?? [];
  await waitFor(() => expect(rows().length).toBeGreaterThan(1));
  const before = rows();
  const reconnect = club().twist('*', { status: 0 });
  const taps = before
    .slice(0, 2)
    .map(({ id, starred }) =>
      act(() =>
        result.current.star
          .mutateAsync({ playerId: id, isStarred: !starred, starCategoryId: null })
          .catch(() => undefined),
      ),
    );
  await Promise.all(taps);
  reconnect();
  expect(rows()).toEqual(before);
});

test('a deleted player leaves the roster and is counted no more, and is back when the server refuses', async () => {
  const { result } = renderInApp(() => ({
    players: usePlayers({ teams: ['4'] }),
    roster: useTeamPlayers('4'),
    remove: useDeletePlayer(),
  }));
  const total = () => result.current.players.data?.pages[0]?.total ?? 0;
  const team = () => result.current.roster.data?.map(({ id }) => id) ?? [];
  await waitFor(() => expect(total() * team().length).toBeGreaterThan(0));
  const [before, ids] = [total(), team()];

  const answer = heldAnswer();
  club().twist('DELETE *', { after: answer.promise, status: 403, times: 1 });
  club().twist('GET *', { status: 500 });
  act(() => result.current.remove.mutate(ids[0] ?? ''));
  await waitFor(() => expect(team()).toEqual(ids.slice(1)));
  expect(total()).toBe(before - 1);
  answer.resolve();
  await waitFor(() => expect(team()).toEqual(ids));
  expect(total()).toBe(before);
});

test('what is tapped on, off and on again arrives so, however slow the first', async () => {
  const { result } = renderInApp(useUpdatePlayerStar);
  const answer = heldAnswer();
  club().twist('PATCH *', { after: answer.promise, times: 1 });
  const before = club().requests.length;
  const taps = [true, true, false, true, true].map((isStarred) => ({
    playerId: '2014',
    isStarred,
    starCategoryId: null,
  }));
  act(() => taps.forEach((tap) => result.current.mutate(tap)));
  answer.resolve();
  const written = () =>
    club()
      .requests.slice(before)
      .map(({ body }) => body.is_starred);
  await waitFor(() => expect(written()).toEqual([true, false, true]));
});

test('who is deactivated, let in and deactivated again stays out, though these are two kinds of writes', async () => {
  const { result } = renderInApp(() => ({ off: useDeactivateSystemUser(), on: useReactivateSystemUser() }));
  const { off, on } = result.current;
  const before = club().requests.length;
  await act(() => Promise.all([off, on, off].map(({ mutateAsync }) => mutateAsync('3'))));
  const sent = club().requests.slice(before);
  expect(sent.map(({ body }) => body.is_active)).toEqual([false, true, false]);
});
