import { act, renderHook } from '@testing-library/react-native';

import { useDraft } from './useDraft';

jest.mock('@/shell/unsaved', () => ({ useUnsaved: jest.fn() }));

interface Props {
  stored: { email: boolean; push: boolean };
  /** What is being saved. */
  sent?: object;
}

const renderDraft = () =>
  renderHook(({ stored, sent }: Props) => useDraft(stored, { isPending: !!sent, variables: sent }), {
    initialProps: { stored: { email: true, push: true } } as Props,
  });

test('a switch that was put back leaves what a colleague stores meanwhile', () => {
  const { result, rerender } = renderDraft();
  act(() => result.current.change({ email: false, push: false }));
  act(() => result.current.change({ push: true }));
  rerender({ stored: { email: true, push: false } });
  expect(result.current.values).toEqual({ email: false, push: false });
  expect(result.current.draft).toEqual({ email: false });
});

test('a switch that is put back while it is being saved stays so, and waits to be saved', () => {
  const { result, rerender } = renderDraft();
  const sent = { email: false };
  act(() => result.current.change(sent));
  rerender({ stored: { email: true, push: true }, sent });
  act(() => result.current.change({ email: true }));
  rerender({ stored: { email: false, push: true } });
  act(() => result.current.drop(sent));
  expect(result.current).toMatchObject({ values: { email: true }, draft: { email: true }, isChanged: true });
});
