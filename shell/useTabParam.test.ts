import { act, renderHook } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';

import { useVisits } from '@/core/screenInView';

import { useTabParam } from './useTabParam';

jest.mock('expo-router', () => ({ useLocalSearchParams: jest.fn() }));
jest.mock('@/core/screenInView', () => ({ useVisits: jest.fn() }));
let visits = 0;

function link(tab?: string | string[]) {
  const params: Record<string, string | string[]> = tab ? { tab } : {};
  jest.mocked(useLocalSearchParams).mockReturnValue(params);
  jest.mocked(useVisits).mockReturnValue(visits++);
}
const TABS = ['coaches', 'evaluations', 'analytics'];

test.each([
  ['evaluations', 'evaluations'],
  ['Evaluations', 'coaches'],
  [['evaluations', 'analytics'], 'coaches'],
  [undefined, 'coaches'],
])('a link to %j opens %s', (asked, tab) => {
  link(asked);
  expect(renderHook(() => useTabParam(TABS, 'coaches')).result.current[0]).toBe(tab);
});

test('a tapped tab stays until a link asks for one, also for the same again', () => {
  link('evaluations');
  const { result, rerender } = renderHook(() => useTabParam(TABS, 'coaches'));
  act(() => result.current[1]('analytics'));
  rerender({});
  expect(result.current[0]).toBe('analytics');
  link();
  rerender({});
  expect(result.current[0]).toBe('analytics');
  link('coaches');
  rerender({});
  expect(result.current[0]).toBe('coaches');
  act(() => result.current[1]('analytics'));
  link('coaches');
  rerender({});
  expect(result.current[0]).toBe('coaches');
});
