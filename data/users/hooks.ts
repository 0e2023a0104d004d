import { afterTyping, READ_ANEW, useSessionQuery, useWrite } from '@/data/shared/hooks';

import {
  addPlayerUser,
  addUser,
  deactivateSystemUser,
  deleteUser,
  getSystemUsers,
  getUserFormValues,
  reactivateSystemUser,
  updateUser,
} from './calls';
import { PLAYER_ROLE } from './records';
import type { NewUserInput } from './records';

export const SYSTEM_USERS_QUERY_KEY = ['system-users'];
const userFormKey = (id: string) => ['user-form-values', id];
const changedUser = (id: string) => [SYSTEM_USERS_QUERY_KEY, userFormKey(id)];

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

export function useUserFormValues(id: string | null | undefined) {
  return useSessionQuery({
    queryKey: userFormKey(id ?? ''),
    queryFn: () => getUserFormValues(id ?? ''),
    enabled: Boolean(id),
    ...READ_ANEW,
  });
}

export function useAddUser() {
  return useWrite(
    (input: NewUserInput) => (input.roleName === PLAYER_ROLE ? addPlayerUser(input) : addUser(input)),
    () => [SYSTEM_USERS_QUERY_KEY],
  );
}

export function useUpdateUser() {
  return useWrite(updateUser, ({ id }) => changedUser(id));
}

export function useDeactivateSystemUser() {
  return useWrite(deactivateSystemUser, changedUser);
}

export function useReactivateSystemUser() {
  return useWrite(reactivateSystemUser, changedUser);
}

export function useDeleteUser() {
  return useWrite(deleteUser, () => [SYSTEM_USERS_QUERY_KEY]);
}
