/*
 * Shows the dashboard that belongs to the persona of whoever is signed in, under a title and
 * greeting that don't wait for it. useDashboard gives a component as its data, and exactly one of
 * three things follows the greeting: that component, an error with a retry, or HeroToCome while
 * there is neither.
 */
import { View } from 'react-native';

import { useDashboardPersona } from '@/core/access/hooks';
import type { Persona } from '@/core/access/personas';
import { useSessionIdentity } from '@/core/account/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import Page from '@/shell/chrome/Page';
import { DashboardGreeting, DashboardHero, ErrorState, loading, scale } from '@/shell/uiKit';

import { useDashboard } from './dashboards';
import { PERSONA_ICONS } from './personaIcons';

/** The home tab: the dashboard of whoever is signed in. */
export function DashboardScreen() {
  const { t } = useTranslation();
  const { firstName } = useSessionIdentity();
  const persona = useDashboardPersona();
  // The capital lets JSX draw the data as a component. Once it is there it wins over an error.
  const { data: Own, error, refetch } = useDashboard(persona);
  const title = t(persona === 'admin' ? 'dashboard.title' : `dashboard.personas.${persona}.title`);
  return (
    <Page title={title} showUserName={false}>
      <DashboardGreeting firstName={firstName} />
      {Own && <Own />}
      {!Own && error && <ErrorState error={error} onRetry={refetch} />}
      {!Own && !error && <HeroToCome persona={persona} title={title} />}
    </Page>
  );
}

/** As large as the hero of the dashboard that is being loaded, so that nothing moves when it comes. */
function HeroToCome({ persona, title }: { persona: Persona; title: string }) {
  const { t } = useTranslation();
  const isAdmin = persona === 'admin';
  const hasCounts = persona !== 'moderator' && persona !== 'physiotherapist';
  // Nine for an administrator and three for most others. A moderator and a physiotherapist get
  // none, as the hero in PersonaDashboardShell has no counts either.
  const counts = hasCounts ? (isAdmin ? 9 : 3) : 0;
  return (
    <View {...loading(t('common.loading'))}>
      <DashboardHero
        loading
        display={isAdmin}
        icon={isAdmin ? 'insights' : PERSONA_ICONS[persona]}
        eyebrow={isAdmin ? t('dashboard.performance') : title}
        title=""
        subtitle=" "
        counts={Array.from({ length: counts }, (_, index) => ({
          key: String(index),
          value: '',
          label: ' ',
          loading: true,
        }))}
        footer={hasCounts && !isAdmin && <View style={{ height: scale(36) }} />}
      />
    </View>
  );
}
