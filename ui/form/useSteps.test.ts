import { act, renderHook } from '@testing-library/react-native';

import { useSteps } from './useSteps';

test('a double tap goes one step, and never sends the form', () => {
  jest.useFakeTimers();
  const finish = jest.fn();
  const { result } = renderHook(() => useSteps(true, 2, finish));
  const tap = () => act(() => result.current.onSubmit());
  tap();
  tap();
  expect(result.current.step).toBe(1);
  expect(finish).not.toHaveBeenCalled();

  jest.advanceTimersByTime(500);
  tap();
  expect(finish).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
