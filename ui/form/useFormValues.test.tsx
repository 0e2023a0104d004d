import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/server/api';
import { asChange } from '@/core/server/changes';
import { userChanged } from '@/core/session/userChange';

import { useFormValues } from './useFormValues';
import type { MergedAsOne } from './useFormValues';

interface Fields {
  [name: string]: unknown;
}

const [ali, mona, omar] = [
  { id: '1', name: 'Ali', phone: '' },
  { id: '2', name: 'Mona', phone: '' },
  { id: '3', name: 'Omar', phone: '' },
];
const TOGETHER: MergedAsOne<Fields> = [['start', 'end']];

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
afterEach(() => client.clear());

test.each<[string, Fields, Fields, Fields, Fields]>([
  [
    'two people tick one list',
    { ids: [1, 2, 3] },
    { ids: [1, 3, 4] },
    { ids: [2, 3, 5] },
    { ids: [3, 4, 5] },
  ],
  [
    'two people change a family, and one of them in the same place',
    { family: [ali, mona] },
    { family: [ali, { ...mona, phone: '0100' }, { name: 'Nour' }] },
    { family: [{ ...mona, name: 'Muna' }, omar] },
    { family: [{ ...mona, name: 'Muna', phone: '0100' }, { name: 'Nour' }, omar] },
  ],
  [
    'a child is stored, though the answer got lost',
    { family: [ali] },
    { family: [ali, { name: 'Mona' }] },
    { family: [ali, mona] },
    { family: [ali, mona] },
  ],
  [
    'a player is taken out whom a list to choose from knows better',
    { players: [{ id: '1', name: 'Ali' }] },
    { players: [ali, mona] },
    { players: [] },
    { players: [mona] },
  ],
  [
    'two people give players their places',
    { roles: { ali: 'first', mona: 'bench' } },
    { roles: { ali: 'first', omar: 'bench' } },
    { roles: { ali: 'bench', mona: 'bench' } },
    { roles: { ali: 'bench', omar: 'bench' } },
  ],
  [
    'a match is moved whose end the user has changed',
    { start: '16:00', end: '18:00', venue: '' },
    { start: '16:00', end: '18:30', venue: '' },
    { start: '08:00', end: '10:00', venue: 'Giza' },
    { start: '16:00', end: '18:30', venue: 'Giza' },
  ],
  [
    'a match is moved, and the user has changed its place',
    { start: '16:00', end: '18:00', venue: '' },
    { start: '16:00', end: '18:00', venue: 'Cairo' },
    { start: '08:00', end: '10:00', venue: '' },
    { start: '08:00', end: '10:00', venue: 'Cairo' },
  ],
])('%s', async (_what, before, own, stored, expected) => {
  const read = jest.fn().mockResolvedValueOnce(before).mockResolvedValue(stored);
  const { result } = renderHook(() => useFormValues<Fields>(true, {}, read, TOGETHER), { wrapper });
  await waitFor(() => expect(result.current.values).toEqual(before));
  act(() => result.current.change(own));
  await act(() => client.refetchQueries());
  await waitFor(() => expect(result.current.start).toEqual(stored));
  expect(result.current.values).toEqual(expected);
  // The next look finds nothing new.
  await act(() => client.refetchQueries());
  expect(result.current.values).toEqual(expected);
});

test('what the club takes as a whole has what a colleague has changed right before', async () => {
  const read = jest
    .fn()
    .mockResolvedValueOnce({ rights: [1, 2] })
    .mockResolvedValue({ rights: [1, 3] });
  const { result } = renderHook(() => useFormValues<Fields>(true, {}, read), { wrapper });
  await waitFor(() => expect(result.current.values).toEqual({ rights: [1, 2] }));
  act(() => result.current.change({ rights: [1, 2, 4] }));
  const mutateAsync = jest.fn();
  await act(() =>
    result.current.upToDate({ mutateAsync }).mutateAsync(({ start, values }) => [start, values]),
  );
  expect(mutateAsync).toHaveBeenCalledWith([{ rights: [1, 3] }, { rights: [1, 4, 3] }]);
});

test('what waits for another change is a write already, and isn’t sent by the next user', async () => {
  const { result } = renderHook(() => useFormValues<Fields>(true, {}, async () => ({ rights: [1] })), {
    wrapper,
  });
  await waitFor(() => expect(result.current.values).toEqual({ rights: [1] }));
  let answer = () => {};
  void asChange(new Promise<void>((resolve) => (answer = resolve)));
  const mutateAsync = jest.fn();
  await act(async () => {
    const sent = result.current.upToDate({ mutateAsync }).mutateAsync(({ values }) => values);
    expect(client.isMutating()).toBe(1);
    userChanged();
    answer();
    await expect(sent).rejects.toThrow('Somebody else');
  });
  expect(mutateAsync).not.toHaveBeenCalled();
});

test.each([
  ['has gone, which may take a whole list to find out', new ApiError('Not found.', 404, {}), 2],
  ['can’t be reached for a while', new ApiError('No line.', 0, {}), 4],
])('an open form looks again for a record that %s', async (_why, failure, times) => {
  jest.useFakeTimers();
  const read = jest.fn().mockResolvedValueOnce(mona).mockRejectedValue(failure);
  const { result } = renderHook(() => useFormValues<Fields>(true, {}, read), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(35_000));
  expect(read).toHaveBeenCalledTimes(times);
  expect(result.current.values).toEqual(mona);
  jest.useRealTimers();
});
