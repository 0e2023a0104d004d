import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent, View } from 'react-native';

import { useSteps } from '@/ui/form/useSteps';

import { changeGround, isStrayTap } from './strayTap';

const tap = (pageX: number, pageY: number, timestamp: number) =>
  isStrayTap({ nativeEvent: { pageX, pageY, timestamp } } as GestureResponderEvent);

/** Takes the screen from there to its right edge. */
const viewAt = (left: number, top: number) =>
  ({ getBoundingClientRect: () => ({ left, top, width: 400 - left, height: 50 }) }) as unknown as View;

test.each([
  ['on what has come under the finger', { x: 210, y: 115, after: 150 }, true],
  ['beside it, as on a switch that has opened it', { x: 190, y: 115, after: 150 }, false],
  ['some rows further down', { x: 210, y: 149, after: 150 }, false],
  ['that was given time', { x: 210, y: 115, after: 450 }, false],
])('a second tap %s', (_where, { x, y, after }, isStray) => {
  const begin = performance.now() + 10_000;
  tap(200, 110, begin);
  changeGround(viewAt(200, 100));
  expect(tap(x, y, begin + after)).toBe(isStray);
  // The next one is meant.
  expect(tap(x, y, begin + 2 * after + 150)).toBe(false);
});

test('a double tap goes one step of a form and never sends it, however long the phone draws', () => {
  jest.useFakeTimers();
  const finish = jest.fn();
  const { result } = renderHook(() => useSteps(true, 2, finish));
  const next = (timestamp: number) => act(() => void (tap(300, 700, timestamp) || result.current.onSubmit()));
  next(50_000);
  next(50_200);
  expect(result.current.step).toBe(1);
  expect(finish).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  next(50_700);
  expect(finish).toHaveBeenCalledTimes(1);
});
