import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { currentSession } from '@/core/liveSession';

import { useQuickWrite } from './quickWrites';
import { renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);

test('what one user left waiting is not sent by the next', async () => {
  const write = jest.fn<Promise<void>, [number]>();
  let answerFirst = () => {};
  write.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  const { result } = renderInApp(() =>
    useQuickWrite({
      mutationKey: ['tap'],
      queryKey: ['list'],
      write,
      recordOf: () => 'one',
      keep: jest.fn(),
    }),
  );
  act(() => [1, 2].forEach((tap) => result.current.mutate(tap)));
  await waitFor(() => expect(write).toHaveBeenCalledTimes(1));

  act(() => currentSession().signOut());
  act(() => currentSession().signIn(club().tokenFor('coach'), { id: 2 }));
  answerFirst();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(write).toHaveBeenCalledTimes(1);
});
