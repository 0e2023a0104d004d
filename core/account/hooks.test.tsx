import '@/i18n/testing';

import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';

import { updateProfile } from './calls';
import { useSessionIdentity, useUpdateProfile } from './hooks';
import * as config from '../config';
import { currentSession } from '../session/liveSession';
import { queryClient } from '../server/queryClient';
import { AuthProvider } from '../session/authStore';

let club: TestClub;
const body = () => club.requests.findLast(({ method }) => method === 'PATCH')?.body;

beforeAll(async () => {
  club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
});

afterAll(async () => {
  currentSession().signOut();
  await club.close();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <AuthProvider>{children}</AuthProvider>
  </QueryClientProvider>
);

test('a saved profile is at once what the app calls its user', async () => {
  const { result } = renderHook(() => ({ update: useUpdateProfile(), identity: useSessionIdentity() }), {
    wrapper,
  });
  await expect(result.current.update.mutateAsync({})).rejects.toThrow('No signed-in user to update.');

  act(() => currentSession().signIn(club.tokenFor('coach'), { id: '2' }));
  await waitFor(() => expect(result.current.identity).toMatchObject({ name: 'Omar Farouk', initials: 'OF' }));
  expect(currentSession().user).toMatchObject({ allowed_features: expect.arrayContaining(['Sports']) });
  await act(() => result.current.update.mutateAsync({ firstName: ' Omar Ali ', lastName: ' ', phone: '–' }));
  expect(body()).toEqual({ user_id: 2, first_name: 'Omar Ali' });
  expect(currentSession().user).toMatchObject({ first_name: 'Omar Ali' });
  await waitFor(() => expect(result.current.identity.name).toBe('Omar Ali Farouk'));

  expect(result.current.identity.avatarUrl).toMatch('person/2');
  await act(() => result.current.update.mutateAsync({ avatar: null }));
  await waitFor(() => expect(result.current.identity.avatarUrl).toBeNull());
});

test('a profile update sends lists as texts, null to remove the photo, and a form with a new one', async () => {
  await updateProfile('2', {
    nationality: 'Egypt',
    sportIds: [],
    teamIds: [1, 2],
    specialityId: 0,
    avatar: null,
  });
  expect(body()).toEqual({
    user_id: 2,
    nationality: 'Egypt',
    country: 'Egypt',
    sports: '[]',
    teams: '[1,2]',
    speciality: '0',
    avatar: null,
  });
  await updateProfile('2', { firstName: 'Omar', sportIds: [3], avatar: { uri: '' } });
  expect(body()).toEqual({ user_id: '2', first_name: 'Omar', sports: '[3]' });
});
