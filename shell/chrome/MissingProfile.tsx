import { useAccountProfile } from '@/core/account/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorState } from '@/ui/state/ErrorState';
import { SkeletonList } from '@/ui/state/SkeletonList';

/**
 * Stands in for a screen until it is known who has signed in: nobody gets somebody else's dashboard meanwhile, or
 * hears that their role may see nothing.
 */
export function MissingProfile() {
  const { t } = useTranslation();
  // Once it can be read, the screen comes in this place.
  const { error, refetch } = useAccountProfile();
  return error ? (
    <ErrorState error={error} onRetry={refetch} />
  ) : (
    <SkeletonList label={t('common.loading')} />
  );
}
