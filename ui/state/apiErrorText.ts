import {
  AnswerLost,
  ApiError,
  ChangeRefused,
  ChangeUnanswered,
  NETWORK_ERROR_STATUS,
} from '@/core/server/api';
import { secondsToWait, wordlessMessage } from '@/core/server/errorMessage';
import { translator } from '@/i18n/translator';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';

/** One sentence for the user about any failure. */
export function apiErrorText(failure: unknown, t: Translate): string {
  const tellsMore = [AnswerLost, ChangeUnanswered, ChangeRefused].some((Kind) => failure instanceof Kind);
  if (failure instanceof ApiError && !tellsMore) {
    if (isOffline(failure)) return t('errors.offlineBody');
    if (failure.status === 401) return t('errors.unauthorizedBody');
    if (failure.status === 403) return t('errors.forbiddenBody');
    if (failure.status >= 500) return t('errors.serverBody');
  }
  return failureMessage(failure, t);
}

/**
 * The failure's own message: what the server said of it, or the app's words in the user's language. One that says
 * nothing is told by `wordless`.
 */
export function failureMessage(
  failure: unknown,
  t: Translate,
  wordless: string = t('errors.genericBody'),
): string {
  if (isUnsure(failure)) return t(isOffline(failure) ? 'failures.unsure' : 'failures.unsureServer');
  if (failure instanceof ChangeUnanswered) return t('failures.unanswered');
  if (isOffline(failure)) return t('failures.unreachable');
  if (!(failure instanceof ApiError)) return (failure instanceof Error && failure.message) || wordless;
  const { status, message } = failure;
  const isWordless = message === wordlessMessage(status);
  // These two are said by what the club's server is built with, and in English.
  if (status === 413 && (isWordless || /^[a-z ]*too large\.?$/i.test(message))) return t('failures.tooLarge');
  if (status === 429 && (isWordless || /throttled|^too many (attempts|requests)\.?$/i.test(message))) {
    const count = secondsToWait(failure);
    return count === null ? t('failures.throttled') : t('failures.throttledFor', { count });
  }
  if (isWordless) {
    if (failure instanceof ChangeRefused) return t('failures.forbidden');
    return status >= 500 ? t('errors.serverBody') : t('failures.request', { status });
  }
  return withFieldNames(message, t) || wordless;
}

/**
 * The server names a refused field as it stores it, at the beginning of a line or behind its row: "first_name: …".
 * English readers see its own words; an Arabic sentence needs an Arabic name.
 */
const withFieldNames = (message: string, t: Translate): string =>
  message
    .replace(/^(Row \d+: )?([a-z]+(?:_[a-z]+)*): /gm, (asSent, row = '', field: string) => {
      if (field === 'non_field_errors') return row;
      if (translator.language === 'en') return asSent;
      const record = field.replace(/_ids?$/, '');
      const name = t.code('fields', field, { defaultValue: t.code('fields', record) });
      return `${row}${name.replaceAll('_', ' ')}: `;
    })
    .replace(/^Row (?=\d+: )/gm, `${t('failures.row')} `);

export const isOffline = (failure: unknown): boolean =>
  failure instanceof ApiError && failure.status === NETWORK_ERROR_STATUS;

/** Whether it may have been stored all the same. */
export const isUnsure = (failure: unknown): boolean =>
  failure instanceof AnswerLost || (failure instanceof Error && failure.cause instanceof AnswerLost);

export function useApiErrorText(): (failure: unknown) => string {
  const { t } = useTranslation();
  return (failure) => apiErrorText(failure, t);
}
