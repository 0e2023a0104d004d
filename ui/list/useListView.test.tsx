import { act, renderHook } from '@testing-library/react-native';

import { useLocalPages } from './useLocalPages';
import { useListView } from './useListView';

test('a list is leafed through to its end, and begins anew when it is narrowed', () => {
  const { result, rerender } = renderHook(
    (length: number) => {
      const view = useListView({ search: '', status: 'active' });
      const rows = Array.from({ length }, (_, place) => ({ id: String(place) }));
      return { ...view, ...useLocalPages(rows, { isLoading: false, isError: false }, view, 10) };
    },
    { initialProps: 21 },
  );
  act(() => result.current.turnTo(2));
  expect(result.current.pager).toMatchObject({ page: 2, pageCount: 3 });
  expect(result.current.rows).toEqual([{ id: '20' }]);

  // The last page has gone. Whoever reads on from the one before isn't taken back when there are more again.
  rerender(12);
  expect(result.current.rows).toHaveLength(2);
  rerender(21);
  expect(result.current.pager).toMatchObject({ page: 1, pageCount: 3 });

  act(() => result.current.narrow({ search: 'omar' }));
  expect(result.current.asked).toEqual({ search: 'omar', status: 'active' });
  expect(result.current.pager?.page).toBe(0);
});
