import { useDashboardPersona } from '@/core/accessHooks';
import { useSessionIdentity } from '@/core/accountHooks';
import type { Persona } from '@/core/personas';
import { useTranslation } from '@/i18n/useTranslation';
import Page from '@/shell/chrome/Page';
import { DashboardGreeting } from '@/ui/dashboard/DashboardGreeting';
import { DashboardHero } from '@/ui/dashboard/DashboardHero';
import { ErrorState } from '@/ui/state/ErrorState';

import { useDashboard } from './dashboards';

/** The home tab: the dashboard of whoever is signed in. */
export function DashboardScreen() {
  const { t } = useTranslation();
  const { firstName } = useSessionIdentity();
  const persona = useDashboardPersona();
  const title = t(persona === 'admin' ? 'dashboard.title' : `dashboard.personas.${persona}.title`);
  return (
    <Page title={title} showUserName={false}>
      <DashboardGreeting firstName={firstName} />
      <Dashboard persona={persona} title={title} />
    </Page>
  );
}

function Dashboard({ persona, title }: { persona: Persona; title: string }) {
  const { data: Own, error, refetch } = useDashboard(persona);
  if (Own) return <Own />;
  if (error) return <ErrorState error={error} onRetry={refetch} />;
  return <DashboardHero eyebrow={title} title="" display={persona === 'admin'} loading />;
}
