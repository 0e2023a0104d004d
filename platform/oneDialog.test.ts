import { act, renderHook } from '@testing-library/react-native';

import { oneDialog, usePicking } from './oneDialog';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a second tap chooses nothing, and one after a failure opens the dialog again', async () => {
  let end = (_files: string[]) => {};
  const first = oneDialog(() => new Promise<string[]>((resolve) => (end = resolve)));
  const again = jest.fn();
  expect(await oneDialog(again)).toEqual([]);
  expect(again).not.toHaveBeenCalled();
  end(['a.pdf']);
  expect(await first).toEqual(['a.pdf']);

  await expect(oneDialog(() => Promise.reject(new Error('no room')))).rejects.toThrow('no room');
  expect(await oneDialog(async () => ['b.pdf'])).toEqual(['b.pdf']);
});

test('a dialog that never comes doesn’t stand in the way of the next', async () => {
  void oneDialog(() => new Promise<string[]>(() => {}));
  jest.advanceTimersByTime(1500);
  expect(await oneDialog(async () => ['a.pdf'])).toEqual(['a.pdf']);
});

test('a form waits for what was asked for since it opened, and not for good', async () => {
  const form = renderHook(({ open }: { open: boolean }) => usePicking(open), {
    initialProps: { open: true },
  });
  const ask = async () => {
    let answer = () => {};
    await act(async () => {
      jest.advanceTimersByTime(1500);
      void oneDialog(() => new Promise<string[]>((resolve) => (answer = () => resolve([]))));
    });
    return answer;
  };
  const answer = await ask();
  expect(form.result.current).toBe(true);
  await act(async () => answer());
  expect(form.result.current).toBe(false);

  await ask();
  form.rerender({ open: false });
  form.rerender({ open: true });
  expect(form.result.current).toBe(false);
  await ask();
  expect(form.result.current).toBe(true);
  act(() => jest.advanceTimersByTime(10 * 60_000));
  expect(form.result.current).toBe(false);
});
