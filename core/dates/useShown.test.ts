import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useShownDay, useShownMonth } from './useShown';

afterEach(() => jest.useRealTimers());
const on = (day: string, time = '09:00') => jest.useFakeTimers({ now: new Date(`${day}T${time}:00`) });
/** The app comes back from its sleep. */
const wakeOn = (day: string, time?: string) => {
  on(day, time);
  act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear('active')));
};

test.each([
  ['today', undefined, '2026-04-01'],
  ['the day that was chosen as today', '2026-03-31', '2026-04-01'],
  ['a day to come', '2026-04-03', '2026-04-03'],
  ['a day of the past', '2026-03-30', '2026-03-30'],
])('overnight %s', (_what, chosen, shown) => {
  on('2026-03-31');
  const { result } = renderHook(useShownDay);
  if (chosen) act(() => result.current[1](chosen));
  wakeOn('2026-04-01');
  expect(result.current[0]).toBe(shown);
});

test('a browser that stays in view turns when nobody is at work', () => {
  on('2026-03-31');
  const { result } = renderHook(useShownDay);
  const afterHours = (hours: number) => {
    act(() => jest.advanceTimersByTime(hours * 3_600_000));
    return result.current[0];
  };
  expect(afterHours(16)).toBe('2026-03-31');
  expect(afterHours(6)).toBe('2026-04-01');
});

test('on the morning of the 1st the month turns, unless the user went into another', () => {
  on('2026-03-31');
  const { result } = renderHook(useShownMonth);
  const show = (month: number, day?: string) => act(() => result.current[1]({ month, year: 2026, day }));
  wakeOn('2026-04-01', '00:10');
  expect(result.current[0].month).toBe(3);
  wakeOn('2026-04-01');
  expect(result.current[0]).toEqual({ month: 4, year: 2026, day: null });
  show(2);
  wakeOn('2026-05-01');
  expect(result.current[0].month).toBe(2);
  show(5, '2026-05-01');
  wakeOn('2026-05-02');
  expect(result.current[0]).toEqual({ month: 5, year: 2026, day: null });
});
