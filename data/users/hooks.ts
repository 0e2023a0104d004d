import { readUserId } from '@/core/session/identity';
import { currentSession } from '@/core/session/liveSession';
import { afterTyping, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { withChanges } from '@/data/shared/rows';

import {
  addPlayerUser,
  addUser,
  deactivateSystemUser,
  deleteUser,
  getSystemUsers,
  reactivateSystemUser,
  updateUser,
} from './calls';
import { PLAYER_ROLE } from './records';
import type { NewUserInput, SystemUser, UserInput } from './records';

export const SYSTEM_USERS_QUERY_KEY = ['system-users'];
/** What the club knows of somebody, under their id. */
export const PERSONA_DETAILS_KEY = 'persona-details';

export function useSystemUsers(
  search = '',
  page = 1,
  userType = '',
  size = 10,
  sort = '',
  active = '',
  sports: readonly string[] = [],
  teams: readonly string[] = [],
  countries: readonly string[] = [],
) {
  const lists = [sports, teams, countries].map((list) => list.join(','));
  return useSessionQuery({
    queryKey: [...SYSTEM_USERS_QUERY_KEY, search, userType, page, size, sort, active, ...lists],
    queryFn: ({ signal }) =>
      afterTyping(page === 1 ? search : '', () =>
        getSystemUsers({ page, search, userType, size, sort, active, sports, teams, countries }, signal),
      ),
    keepLast: true,
  });
}

export function useAddUser() {
  return useWrite((input: NewUserInput) =>
    input.roleName === PLAYER_ROLE ? addPlayerUser(input) : addUser(input),
  );
}

const LISTS = [SYSTEM_USERS_QUERY_KEY];

export function useUpdateUser() {
  return useRecordWrite({
    write: async (input: UserInput) => {
      await updateUser(input);
      // Every screen shows the user's own name and photo.
      const { user, refreshUser } = currentSession();
      if (input.id === String(readUserId(user))) await refreshUser();
    },
    idOf: ({ id }) => id,
    lists: LISTS,
    toRow: (user: SystemUser, { firstName, lastName, phone }) =>
      withChanges(user, { name: [firstName, lastName].join(' ').trim() || undefined, phone }),
  });
}

export const useDeactivateSystemUser = () => useActivation(deactivateSystemUser, false);
export const useReactivateSystemUser = () => useActivation(reactivateSystemUser, true);

function useActivation(write: (id: string) => Promise<void>, active: boolean) {
  return useRecordWrite({
    write,
    idOf: (id) => id,
    lists: LISTS,
    toRow: (user: SystemUser) => ({ ...user, active }),
    refetches: [...LISTS, [PERSONA_DETAILS_KEY]],
  });
}

export function useDeleteUser() {
  return useDeletion(deleteUser, LISTS);
}
