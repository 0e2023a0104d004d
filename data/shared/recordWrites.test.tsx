import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { getPlayers, getStarCategories } from '@/data/players/calls';
import { useDeletePlayer, useAthletes, usePlayers, useUpdatePlayerStar } from '@/data/players/hooks';
import { useRemovePlayerFromTeam, useSetCaptain, useTeamDetail, useTeamPlayers } from '@/data/teams/hooks';

import { renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);
const asked = (path: string) => club().requests.filter((request) => request.path.endsWith(path)).length;

function heldAnswer() {
  let resolve = () => {};
  const promise = new Promise<void>((settle) => (resolve = settle));
  return { promise, resolve };
}

test('a small change stands in every list at once, and the lists are read again when it is saved', async () => {
  const { result } = renderInApp(() => ({
    players: usePlayers(),
    athletes: useAthletes(),
    star: useUpdatePlayerStar(),
  }));
  const rows = () => {
    const { players, athletes } = result.current;
    return [players, athletes].map((list) => list.data?.pages[0]?.items[0]);
  };
  await waitFor(() => expect(rows().every(Boolean)).toBe(true));
  const [player] = rows();
  const playerPages = asked('/personas-list/');
  const answer = heldAnswer();
  club().twist('PATCH *', { after: answer.promise, times: 1 });
  const star = { playerId: player?.id ?? '', isStarred: true, starCategoryId: '2' };
  let saved: Promise<unknown> | undefined;
  act(() => {
    saved = result.current.star.mutateAsync(star);
  });
  await waitFor(() => expect(rows()[0]?.starred).toBe(star.isStarred));
  answer.resolve();
  await act(() => saved);
  await waitFor(() => expect(asked('/personas-list/')).toBe(playerPages + 1));
  expect(rows()[0]?.starred).toBe(star.isStarred);
  // Only the club knows what the category is called.
  const { name } = (await getStarCategories()).find(({ id }) => id === star.starCategoryId) ?? {};
  await waitFor(() => expect(rows()[1]?.category).toBe(name));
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

test('what a write has changed is read again also when a smaller one to the same list ends after it', async () => {
  const { result } = renderInApp(() => ({
    team: useTeamDetail('1'),
    roster: useTeamPlayers('1'),
    captain: useSetCaptain('1'),
    remove: useRemovePlayerFromTeam('1'),
  }));
  await waitFor(() => expect(result.current.team.data && result.current.roster.data).toBeDefined());
  const [first, second] = result.current.roster.data ?? [];
  const answer = heldAnswer();
  club().twist('PATCH *', { after: answer.promise, times: 1 });
  act(() => result.current.captain.mutate({ playerId: first?.id ?? '', isCaptain: true }));
  await act(() => result.current.remove.mutateAsync(second?.id ?? ''));
  const before = asked('/detail/1/');
  answer.resolve();
  await waitFor(() => expect(asked('/detail/1/')).toBe(before + 1));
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
