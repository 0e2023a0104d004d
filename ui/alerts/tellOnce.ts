import { translator } from '@/i18n/translator';

import { Alert, isRaised } from './queue';

/** What can be tried again, by the words in which the user hears that it failed. */
const failed = new Map<string, (() => void)[]>();

/**
 * For writes that follow each other quickly: when all of them fail for one reason, the user hears it once, not after
 * each tap.
 *
 * @param again Sends it once more. One tap then does that for all that failed.
 */
export function tellOnce(title: string, message: string, again?: () => void): void {
  const words = `${title}\n${message}`;
  if (isRaised(title, message)) {
    if (again) failed.get(words)?.push(again);
    return;
  }
  const retries = again ? [again] : [];
  failed.set(words, retries);
  const retry = {
    text: translator.t('errors.tryAgain'),
    onPress: () => retries.forEach((send) => send()),
  };
  // One more tap, beside it, must not give up what failed.
  Alert.alert(title, message, again && [retry, { text: translator.t('common.cancel'), style: 'cancel' }], {
    cancelable: !again,
    isUnasked: true,
  });
}
