/*
 * Hooks for reading roles, their details, features and layouts, and for writing roles. Each kind
 * of read has its own opening key, and the role list adds its filters to it, so that deletion can
 * name the list without knowing the filters in use.
 */
import { currentSession } from '@/core/session/liveSession';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import type { QueryParams } from '@/data/shared/queryString';
import { useDeletion } from '@/data/shared/recordWrites';

import {
  createRole,
  deleteRole,
  getRoleDetail,
  getRoleLayouts,
  getRoles,
  getSystemFeatures,
  updateRole,
} from './calls';
import type { RoleInput } from './records';

export const ROLES_QUERY_KEY = ['roles'];
export const ROLE_FEATURES_QUERY_KEY = ['role-features'];
export const ROLE_LAYOUTS_QUERY_KEY = ['role-layouts'];
const roleDetailKey = (id: string) => ['role-detail', id];

export function useRoles(filters: QueryParams = {}) {
  return useSessionQuery({ queryKey: [...ROLES_QUERY_KEY, filters], queryFn: () => getRoles(filters) });
}

export function useRoleDetail(id: string, enabled: boolean) {
  return useSessionQuery({
    queryKey: roleDetailKey(id),
    // An empty id never reaches the server, even when the caller enables the query.
    queryFn: () => getRoleDetail(id),
    enabled: enabled && id !== '',
  });
}

export function useSystemFeatures() {
  return useSessionQuery({ queryKey: ROLE_FEATURES_QUERY_KEY, queryFn: getSystemFeatures });
}

export function useRoleLayouts() {
  return useSessionQuery({ queryKey: ROLE_LAYOUTS_QUERY_KEY, queryFn: getRoleLayouts });
}

export function useCreateRole() {
  return useWrite(createRole);
}

export function useUpdateRole() {
  // The user is refreshed after the update has succeeded, so that the new rights are what gets
  // read; a failed update throws first. The refresh isn't awaited, so the write doesn't wait for
  // it.
  return useWrite(async ({ id, input }: { id: string; input: RoleInput }) => {
    await updateRole(id, input);
    // It may be the user's own, and then menus change with it.
    void currentSession().refreshUser();
  });
}

export function useDeleteRole() {
  return useDeletion(deleteRole, [ROLES_QUERY_KEY]);
}
