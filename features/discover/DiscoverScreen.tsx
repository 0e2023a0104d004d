import { useTranslation } from '@/i18n/useTranslation';
import { Page } from '@/shell/uiKit';

import { ClubNewsFeed } from './ClubNewsFeed';
import { TourSection } from './TourSection';

/** The club as it shows itself to everybody. */
export function DiscoverScreen() {
  const { t } = useTranslation();
  return (
    <Page title={t('discover.title')} back withFloatingNav={false} contentStyle={{ gap: 24 }}>
      <TourSection />
      <ClubNewsFeed />
    </Page>
  );
}
