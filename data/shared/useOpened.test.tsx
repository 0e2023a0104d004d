/*
 * Follows one tapped record while its list replaces it and then drops it, and then a tapped row
 * that has no id of its own.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { RowId } from './rows';
import { useOpened } from './useOpened';

test('what is open follows its list, and stays when it leaves', () => {
  const row = (name: string, more?: Pick<RowId, 'noId'>) => ({ id: '1', name, ...more });
  const [old, renamed] = [row('Omar'), row('Omar Ali')];
  const { result, rerender } = renderHook(useOpened<ReturnType<typeof row>>, { initialProps: [old] });
  act(() => result.current[1](old));
  rerender([renamed]);
  expect(result.current[0]).toBe(renamed);
  rerender([]);
  expect(result.current[0]).toBe(old);

  // Its id is only its place, which another record may take.
  const nameless = row('Nour', { noId: true });
  // `renamed` has the id '1' too, so `noId` alone is what keeps it from taking the place of
  // `nameless`.
  act(() => result.current[1](nameless));
  rerender([renamed]);
  expect(result.current[0]).toBe(nameless);
});
