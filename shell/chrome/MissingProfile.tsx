import { useEffect, useState } from 'react';

import { useAccountProfile } from '@/core/account/hooks';
import { useAuthStore } from '@/core/session/authStore';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorState } from '@/ui/state/ErrorState';
import { SkeletonList } from '@/ui/state/SkeletonList';

/**
 * Stands in for a screen until it is known who has signed in: nobody gets somebody else's dashboard meanwhile, or
 * hears that their role may see nothing.
 */
export function MissingProfile() {
  const { t } = useTranslation();
  const { refreshUser } = useAuthStore();
  const { error } = useAccountProfile();
  const [failed, setFailed] = useState(false);
  // A read that works puts the screen in this place.
  useEffect(() => void refreshUser().then(() => setFailed(true)), [refreshUser]);
  return failed ? (
    <ErrorState error={error} onRetry={refreshUser} />
  ) : (
    <SkeletonList label={t('common.loading')} />
  );
}
