import { useDashboardPersona } from '@/core/accessHooks';
import { useAuthStore } from '@/core/session';

import { MissingProfile } from './MissingProfile';
import { PersonaDashboardShell } from './PersonaDashboardShell';

/** The home tab: the dashboard of whoever is signed in. */
export function DashboardScreen() {
  const { user, isAuthenticated } = useAuthStore();
  const persona = useDashboardPersona();
  if (user) return <PersonaDashboardShell persona={persona} />;
  return isAuthenticated && <MissingProfile />;
}
