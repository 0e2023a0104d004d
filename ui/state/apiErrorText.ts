import { ApiError, NETWORK_ERROR_STATUS } from '@/core/api';
import { wordlessMessage } from '@/core/errorMessage';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';

/** One sentence for the user about any failure. */
export function apiErrorText(failure: unknown, t: Translate): string {
  if (failure instanceof ApiError) {
    if (isOffline(failure)) return t('errors.offlineBody');
    if (failure.status === 401) return t('errors.unauthorizedBody');
    if (failure.status === 403) return t('errors.forbiddenBody');
    if (failure.status >= 500) return t('errors.serverBody');
  }
  return failureMessage(failure, t);
}

/** The failure's own message: what the server said of it, or the app's words in the user's language. */
export function failureMessage(failure: unknown, t: Translate): string {
  if (isOffline(failure)) return t('failures.unreachable');
  if (failure instanceof ApiError && failure.message === wordlessMessage(failure.status)) {
    return t('failures.request', { status: failure.status });
  }
  return (failure instanceof Error && failure.message) || t('errors.genericBody');
}

export const isOffline = (failure: unknown): boolean =>
  failure instanceof ApiError && failure.status === NETWORK_ERROR_STATUS;

export function useApiErrorText(): (failure: unknown) => string {
  const { t } = useTranslation();
  return (failure) => apiErrorText(failure, t);
}
