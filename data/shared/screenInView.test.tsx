import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { ReactNode } from 'react';

import { startClub } from '@/club-server/testing';
import { ScreenInView } from '@/core/screenInView';
import { queryClient } from '@/core/server/queryClient';
import { useCreateBranch } from '@/data/branches/hooks';
import { useBoardDirectors } from '@/features/members/board/hooks';

import { InApp, renderInApp, testInClub } from './testing';

const { club } = testInClub(startClub);

test('a screen out of sight keeps what it has and asks for nothing; in view it reads what is missing or old', async () => {
  let show = (_inView: boolean) => {};
  const Screen = ({ children }: { children: ReactNode }) => {
    const [inView, setInView] = useState(false);
    show = setInView;
    return (
      <InApp>
        <ScreenInView value={inView}>{children}</ScreenInView>
      </InApp>
    );
  };
  const asked = () => club().requests.length;
  const before = asked();
  const { result } = renderHook(useBoardDirectors, { wrapper: Screen });
  expect(asked()).toBe(before);

  act(() => show(true));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.data).toBeDefined());
  expect(asked()).toBe(before + 1);

  act(() => show(false));
  await act(() => queryClient.invalidateQueries());
  expect(result.current.data).toBeDefined();
  expect(asked()).toBe(before + 1);

  act(() => show(true));
  await waitFor(() => expect(asked()).toBe(before + 2));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  act(() => show(false));
  act(() => show(true));
  expect(queryClient.isFetching()).toBe(0);

  // Whatever was written on another screen may show on this one.
  act(() => show(false));
  const { result: elsewhere } = renderInApp(useCreateBranch);
  await act(() => elsewhere.current.mutateAsync({ name: 'East', coordinates: null }));
  expect(asked()).toBe(before + 3);
  act(() => show(true));
  await waitFor(() => expect(asked()).toBe(before + 4));
});
