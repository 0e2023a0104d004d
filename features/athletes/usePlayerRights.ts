import { useCanAccessFeature } from '@/core/accessHooks';
import { APP_PERMISSION } from '@/core/permissions';

/** What the user may do with a player. */
export function usePlayerRights() {
  const edit = useCanAccessFeature(APP_PERMISSION.EDIT_PLAYER);
  const setActive = useCanAccessFeature(APP_PERMISSION.DEACTIVATE_PLAYER);
  const remove = useCanAccessFeature(APP_PERMISSION.DELETE_PLAYER);
  return { edit, setActive, remove, any: edit || setActive || remove };
}

export type PlayerRights = ReturnType<typeof usePlayerRights>;
