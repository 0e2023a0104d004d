import { oneDialog } from './oneDialog';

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
