/*
 * Follows one download across two renderings, to show that neither its state nor its failure
 * handler depends on the screen that began it.
 */
import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';

import { useDownload } from './downloads';
import { renderInApp, testInClub } from './testing';

testInClub(startClub);

test('whoever leaves while a file is written finds it still underway, and is told when it fails', async () => {
  let fail = (_failure: Error) => {};
  const tell = jest.fn();
  const download = () => new Promise<void>((_resolve, reject) => (fail = reject));
  // Both renderings use the name 'sheet', by which the second finds what the first began.
  const open = () => renderInApp(() => useDownload('sheet', download, (failure) => tell(failure.message)));

  const left = open();
  await act(async () => left.result.current.mutate());
  left.unmount();
  const back = open();
  expect(back.result.current.isPending).toBe(true);
  // Nothing is rendered any more when the download fails, yet `tell` must be called, and just
  // once.
  back.unmount();
  await act(async () => fail(new Error('no file')));
  await waitFor(() => expect(tell.mock.calls).toEqual([['no file']]));
});
