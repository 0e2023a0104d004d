import { useEffect, useState } from 'react';

import { useAccountProfile } from '@/core/accountHooks';
import { useAuthStore } from '@/core/session';
import { useTranslation } from '@/i18n/useTranslation';
import Page from '@/shell/chrome/Page';
import { ErrorState } from '@/ui/state/ErrorState';
import { SkeletonList } from '@/ui/state/SkeletonList';

/** Stands in until it is known who has signed in: nobody gets somebody else's dashboard meanwhile. */
export function MissingProfile() {
  const { t } = useTranslation();
  const { refreshUser } = useAuthStore();
  const { error } = useAccountProfile();
  const [failed, setFailed] = useState(false);
  // A read that works replaces this page.
  useEffect(() => void refreshUser().then(() => setFailed(true)), [refreshUser]);
  return (
    <Page title={t('nav.dashboard')}>
      {failed ? (
        <ErrorState error={error} onRetry={refreshUser} />
      ) : (
        <SkeletonList label={t('common.loading')} />
      )}
    </Page>
  );
}
