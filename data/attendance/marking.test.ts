import { act, renderHook } from '@testing-library/react-native';

import { useNextMark } from './marking';

const NEXT: Record<string, string> = { P: 'absent', A: '' };

test('a tap goes on from the mark that its user has seen', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(
    ({ record, status }: { record: string; status: string }) =>
      useNextMark(record, status, (from) => NEXT[from] ?? 'present'),
    { initialProps: { record: '1', status: '' } },
  );
  const shows = (status: string, record = '1') => rerender({ record, status });
  const tap = () => result.current();

  // One's own quick taps, however late they are drawn.
  expect([tap(), tap()]).toEqual(['present', 'absent']);
  shows('A');
  expect(tap()).toBe('');
  shows('');

  // A colleague was quicker by a moment.
  shows('P');
  expect(tap()).toBe('present');
  expect(tap()).toBe('absent');
  shows('A');

  // The club has refused it, and shown so for a while.
  shows('P');
  act(() => jest.advanceTimersByTime(500));
  expect(tap()).toBe('absent');

  // The next session begins with its own marks.
  shows('', '2');
  expect(tap()).toBe('present');
});
