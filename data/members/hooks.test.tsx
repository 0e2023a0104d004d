import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useClubMemberDetail, useClubMembers, useRenewClubMember } from './hooks';

testInClub(() => startClub({ date: '2026-03-04T10:00:00' }));

test('a form that opens after a renewal doesn’t open on the old record', async () => {
  const { result } = renderInApp(() => ({ list: useClubMembers(), renew: useRenewClubMember() }));
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  const id = result.current.list.data?.pages[0]?.items[0]?.id ?? '';

  const before = renderInApp(useClubMemberDetail, id);
  await waitFor(() => expect(before.result.current.data?.id).toBe(id));
  before.unmount();
  await act(() => result.current.renew.mutateAsync({ id, renewDate: '2027-06-30' }));
  expect(result.current.list.data?.pages[0]?.items[0]?.renewalDate).toBe('2027-06-30');

  const after = renderInApp(useClubMemberDetail, id);
  expect(after.result.current.data).toBeUndefined();
  await waitFor(() => expect(after.result.current.data?.renewalDate).toBe('2027-06-30'));
  // What is on screen stays there, and is read again before the write ends.
  await act(() => result.current.renew.mutateAsync({ id, renewDate: '2028-06-30' }));
  expect(after.result.current.data?.renewalDate).toBe('2028-06-30');
});
