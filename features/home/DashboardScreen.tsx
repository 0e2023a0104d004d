import { useDashboardPersona } from '@/core/accessHooks';
import { useAuthStore } from '@/core/session';
import { useTranslation } from '@/i18n/useTranslation';
import Page from '@/shell/chrome/Page';

import { PersonaDashboardShell } from './PersonaDashboardShell';

/** The home tab: the dashboard of whoever is signed in. */
export function DashboardScreen() {
  const { t } = useTranslation();
  const { user } = useAuthStore();
  const persona = useDashboardPersona();
  // The page says itself that the profile is still missing; its title must not name a role.
  return user ? <PersonaDashboardShell persona={persona} /> : <Page title={t('nav.dashboard')} />;
}
