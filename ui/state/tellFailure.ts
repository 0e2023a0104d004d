import { translator } from '@/i18n/translator';
import type { Translate } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

import { failureMessage, isUnsure } from './apiErrorText';

/** Tells why something came to nothing, or that nobody knows whether it did. */
export function tellFailure(
  title: string,
  failure: unknown,
  textOf: (failure: unknown, t: Translate) => string = failureMessage,
): void {
  const { t } = translator;
  Alert.alert(isUnsure(failure) ? t('failures.unsureTitle') : title, textOf(failure, t));
}
