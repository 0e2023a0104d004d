/*
 * Checks that the clock behind usePulse moves only while its screen is in view.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ScreenInView } from '@/core/screenInView';

import { usePulse } from './pulse';

test('what still waits on a screen that was left stands still until somebody comes back', () => {
  jest.useFakeTimers();
  // The wrapper reads this at each render, so a change needs a rerender to count.
  let inView = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ScreenInView value={inView}>{children}</ScreenInView>
  );
  const { result, rerender } = renderHook(usePulse, { wrapper });
  const moves = () => {
    const before = result.current.get();
    act(() => jest.advanceTimersByTime(100));
    return result.current.get() !== before;
  };
  // Leaving runs the effect's cleanup, which puts the clock back to 0. Coming back must start it
  // anew.
  const seen = [true, false, true].map((value) => {
    inView = value;
    rerender({});
    return moves();
  });
  expect(seen).toEqual([true, false, true]);
});
