import { translator } from '@/i18n/translator';
import { apiErrorText } from '@/ui/state/apiErrorText';
import { tellFailure } from '@/ui/state/tellFailure';

import { Alert, isRaised } from './queue';

interface Question {
  title: string;
  message: string;
  /** On the button that does it; "Delete" by itself. */
  answer?: string;
  /** On the button that leaves all as it is; "Cancel" by itself. */
  stay?: string;
  /** False for what can be taken back. */
  destructive?: boolean;
  act: () => unknown;
  /** What is said when the club refuses. */
  failTitle?: string;
  failText?: typeof apiErrorText;
}

/**
 * Asks before something is deleted, or changed for others; then does it, and tells when it failed. A second tap before
 * the question has come isn't asked once more: that would be answered twice.
 */
export function askFirst({
  title,
  message,
  answer,
  stay,
  destructive = true,
  act,
  ...failure
}: Question): void {
  if (isRaised(title)) return;
  const { t } = translator;
  const { failTitle = t('errors.deleteFailedTitle'), failText = apiErrorText } = failure;
  const run = async () => {
    try {
      await act();
    } catch (refusal) {
      tellFailure(failTitle, refusal, failText);
    }
  };
  Alert.alert(title, message, [
    { text: stay ?? t('common.cancel'), style: 'cancel' },
    {
      text: answer ?? t('common.delete'),
      style: destructive ? 'destructive' : undefined,
      onPress: () => void run(),
    },
  ]);
}
