import { useCanAccessFeature } from '@/core/access/hooks';
import { APP_PERMISSION } from '@/core/access/permissions';

/** What the user may do with a player. */
export function usePlayerRights() {
  const edit = useCanAccessFeature(APP_PERMISSION.EDIT_PLAYER);
  const setActive = useCanAccessFeature(APP_PERMISSION.DEACTIVATE_PLAYER);
  const remove = useCanAccessFeature(APP_PERMISSION.DELETE_PLAYER);
  return { edit, setActive, remove, any: edit || setActive || remove };
}

export type PlayerRights = ReturnType<typeof usePlayerRights>;
