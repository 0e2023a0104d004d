import { useQuery, useQueryClient } from '@tanstack/react-query';

import { getAccountProfile, updateProfile } from '@/core/account/calls';
import type { ProfilePatch } from '@/core/account/calls';
import { toAccountProfile, withUserFallbacks } from '@/core/account/records';
import type { AccountProfile } from '@/core/account/records';
import { afterWritesTo, inOrder } from '@/core/server/inOrder';
import { useMutationOnce } from '@/core/server/once';
import { useAuthStore } from '@/core/session/authStore';
import { initialsOf, readClubId, readUserId, sessionIdentity } from '@/core/session/identity';
import type { SessionIdentity } from '@/core/session/identity';
import { currentSession } from '@/core/session/liveSession';
import { translator } from '@/i18n/translator';

export const ACCOUNT_PROFILE_KEY = 'account-profile';

const OWN_PROFILE = 'own profile';

const readOwnProfile = async (): Promise<AccountProfile> =>
  withUserFallbacks(await getAccountProfile(), currentSession().user);

/** A new photo may take minutes: only this form waits for it. */
export const readProfileToEdit = () => afterWritesTo(OWN_PROFILE, readOwnProfile);

/** Every page asks for it, and so the rights are those of now at a start and after a longer absence. */
export function useAccountProfile() {
  const { user, isAuthenticated } = useAuthStore();
  return useQuery({
    queryKey: [ACCOUNT_PROFILE_KEY, readUserId(user)],
    queryFn: readOwnProfile,
    enabled: isAuthenticated,
    staleTime: 300_000,
  });
}

export function useUpdateProfile() {
  const { user, refreshUser } = useAuthStore();
  const queries = useQueryClient();
  return useMutationOnce({
    mutationFn: async (patch: ProfilePatch) => {
      const id = readUserId(user);
      if (id === null) throw new Error(translator.t('failures.noUser'));
      // A photo takes its time, and may be removed meanwhile.
      await inOrder(OWN_PROFILE, () => updateProfile(id, patch));
    },
    meta: { heard: 'form.saved' },
    onSuccess: async () => {
      // The session first: the profile fills its gaps from it, and would bring a removed photo back.
      await refreshUser();
      // Both come from the same answer, so what was changed shows without waiting for another.
      const fresh = currentSession().user;
      queries.setQueryData(
        [ACCOUNT_PROFILE_KEY, readUserId(fresh)],
        withUserFallbacks(toAccountProfile(fresh), fresh),
      );
      void queries.invalidateQueries({ queryKey: [ACCOUNT_PROFILE_KEY] });
    },
  });
}

export function useClubId(): number | null {
  const { user } = useAuthStore();
  const { data: profile } = useAccountProfile();
  return readClubId(user) ?? profile?.clubId ?? null;
}

/** The session's user is there at once; the account profile adds what that one lacks. */
export function useSessionIdentity(): SessionIdentity {
  const identity = sessionIdentity(useAuthStore().user);
  const { data: profile } = useAccountProfile();
  const name = identity.name || profile?.name || '';
  return {
    name,
    firstName: identity.firstName || profile?.firstName || '',
    role: identity.role || profile?.role || '',
    initials: identity.initials || initialsOf(name),
    avatarUrl: identity.avatarUrl ?? profile?.avatarUrl ?? null,
  };
}
