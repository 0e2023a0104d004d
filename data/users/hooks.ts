import { useMutation } from '@tanstack/react-query';

import { afterTyping, useRefresh, useSessionQuery } from '@/data/shared/hooks';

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
  });
}

export function useAddUser() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: (input: NewUserInput) =>
      input.roleName === PLAYER_ROLE ? addPlayerUser(input) : addUser(input),
    onSettled: () => refresh(SYSTEM_USERS_QUERY_KEY),
  });
}

export function useUpdateUser() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: updateUser,
    onSettled: (_done, _failure, { id }) => refresh(SYSTEM_USERS_QUERY_KEY, userFormKey(id)),
  });
}

export function useDeactivateSystemUser() {
  return useUserSwitch(deactivateSystemUser);
}

export function useReactivateSystemUser() {
  return useUserSwitch(reactivateSystemUser);
}

function useUserSwitch(mutationFn: (id: string) => Promise<void>) {
  const refresh = useRefresh();
  return useMutation({
    mutationFn,
    onSettled: (_done, _failure, id) => refresh(SYSTEM_USERS_QUERY_KEY, userFormKey(id)),
  });
}

export function useDeleteUser() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: deleteUser, onSettled: () => refresh(SYSTEM_USERS_QUERY_KEY) });
}
