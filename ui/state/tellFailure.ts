import { isAborted } from '@/core/abort';
import { translator } from '@/i18n/translator';
import type { Translate } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

import { failureMessage, isUnsure } from './apiErrorText';

/** Nothing is said to have failed that may have been stored. */
export const failureTitle = (title: string, failure: unknown): string =>
  isUnsure(failure) ? translator.t('failures.unsureTitle') : title;

/** Tells why something came to nothing, or that nobody knows whether it did. What was called off is left unsaid. */
export function tellFailure(
  title: string,
  failure: unknown,
  textOf: (failure: unknown, t: Translate) => string = failureMessage,
): void {
  if (isAborted(failure)) return;
  Alert.alert(failureTitle(title, failure), textOf(failure, translator.t));
}
