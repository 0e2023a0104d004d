import { useEffect } from 'react';

import { useAuthStore } from '@/core/session/authStore';
import { loadScreens } from '@/platform/scripts';
import { whenIdle } from '@/platform/whenIdle';
import { hasSomethingFor, isPath, mayOpen } from '@/shell/access';
import { loadOverlays } from '@/shell/chrome/overlays';

/** A browser fetches what the next taps may need while it has nothing to do. Nobody gets screens that stay closed. */
export function useScriptsAhead(): void {
  const { isAuthenticated, user } = useAuthStore();
  useEffect(() => {
    const session = { isAuthenticated, user };
    // Without a connection they are asked for again when they are needed.
    const load = async () => {
      if (isAuthenticated) await loadOverlays();
      await loadScreens((path) => isPath(path) && mayOpen(session, path) && hasSomethingFor(session, path));
    };
    if (!isAuthenticated || user) whenIdle(() => void load().catch(() => {}));
  }, [isAuthenticated, user]);
}
