import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { useSessionIdentity } from '@/core/account/hooks';
import { currentSession } from '@/core/session/liveSession';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useUpdateUser } from './hooks';

testInClub(startClub);

test('who changes the own account in the register is called so at once', async () => {
  await currentSession().refreshUser();
  const { result } = renderInApp(() => ({ edit: useUpdateUser(), identity: useSessionIdentity() }));
  const edit = { id: '1', firstName: 'Nadine', lastName: 'Haddad', image: null };
  await act(() => result.current.edit.mutateAsync(edit));
  await waitFor(() =>
    expect(result.current.identity).toMatchObject({ name: 'Nadine Haddad', avatarUrl: null }),
  );
});
