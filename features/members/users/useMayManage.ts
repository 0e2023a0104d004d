import { useCanAccessFeature, useDashboardPersona } from '@/core/access/hooks';
import { useAuthStore } from '@/core/session/authStore';
import { readUserId } from '@/core/session/identity';
import type { SystemUser } from '@/data/users/records';

/** Whose account the user may change. Coaches may change their own and those of others, but not each other's. */
export function useMayManage(): (user: SystemUser) => boolean {
  const mayManage = useCanAccessFeature('members.manageUser');
  const isCoach = useDashboardPersona() === 'coach';
  const ownId = String(readUserId(useAuthStore().user) ?? '');
  return ({ id, noId, role }) =>
    mayManage && !noId && !(isCoach && role.toLowerCase().includes('coach') && id !== ownId);
}
