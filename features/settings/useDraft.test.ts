import { act, renderHook } from '@testing-library/react-native';

import { useDraft } from './useDraft';

jest.mock('@/shell/unsaved', () => ({ useUnsaved: jest.fn() }));

test('a switch that was put back leaves what a colleague stores meanwhile', () => {
  const { result, rerender } = renderHook(
    (stored: { email: boolean; push: boolean }) => useDraft(stored, false),
    {
      initialProps: { email: true, push: true },
    },
  );
  act(() => result.current.change({ email: false, push: false }));
  act(() => result.current.change({ push: true }));
  rerender({ email: true, push: false });
  expect(result.current.values).toEqual({ email: false, push: false });
  expect(result.current.draft).toEqual({ email: false });
});
