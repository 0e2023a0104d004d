import { act, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import { apiClient } from '@/core/server/api';
import { currentSession } from '@/core/session/liveSession';

import { useSessionQuery } from './hooks';
import { useQuickWrite } from './quickWrites';
import { renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);

test('a run of taps has its list read again once, not after each', async () => {
  let reads = 0;
  const { result } = renderInApp(() => {
    useSessionQuery({ queryKey: ['list'], queryFn: async () => (reads += 1) });
    const write = async () => {};
    return useQuickWrite<number>({
      mutationKey: ['tap'],
      queryKey: ['list'],
      write,
      recordOf: String,
      updates: () => [],
    });
  });
  await waitFor(() => expect(reads).toBe(1));
  for (const tap of [1, 2, 3, 4]) await act(() => result.current.mutateAsync(tap));
  expect(reads).toBe(2);
});

test('only the last word about a record is worth another try', async () => {
  const { result } = renderInApp(() =>
    useQuickWrite({
      mutationKey: ['tap'],
      queryKey: ['list'],
      write: async ({ status }: { id: number; status: string }) => {
        if (status === 'present') throw new Error();
      },
      recordOf: ({ id }) => String(id),
      updates: () => [],
    }),
  );
  const taps = [
    { id: 1, status: 'present' },
    { id: 1, status: 'absent' },
    { id: 2, status: 'present' },
  ];
  await act(() => Promise.allSettled(taps.map((tap) => result.current.mutateAsync(tap))));
  expect(taps.map(result.current.isLatest)).toEqual([false, true, true]);
});

test('what one user left waiting is not sent by the next, whose own taps wait for nothing', async () => {
  const { result } = renderInApp(() =>
    useQuickWrite({
      mutationKey: ['tap'],
      queryKey: ['list'],
      write: async (tap: number) => void (await apiClient(`/tap/${tap}/`, { method: 'POST' })),
      recordOf: () => 'one',
      updates: () => [],
    }),
  );
  const taps = () => club().requests.flatMap(({ path }) => /tap.(\d)/.exec(path)?.[1] ?? []);
  const answer = held();
  club().twist('POST /tap/1/', { after: answer.until, status: 200 });
  act(() => [1, 2].forEach((tap) => result.current.mutate(tap)));
  await waitFor(() => expect(taps()).toEqual(['1']));

  act(() => currentSession().signOut());
  act(() => currentSession().signIn(club().tokenFor('coach'), { id: 2 }));
  answer.release();
  act(() => result.current.mutate(3));
  await waitFor(() => expect(taps()).toContain('3'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(taps()).toEqual(['1', '3']);
});
