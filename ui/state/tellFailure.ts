import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

import { failureMessage, isUnsure } from './apiErrorText';

/** Tells why something came to nothing, or that nobody knows whether it did. */
export function tellFailure(
  title: string,
  failure: unknown,
  text: string = failureMessage(failure, translator.t),
): void {
  Alert.alert(isUnsure(failure) ? translator.t('failures.unsureTitle') : title, text);
}
