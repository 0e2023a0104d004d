import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';
import { apiErrorText } from '@/ui/state/apiErrorText';

let told = false;

/** Says that a mark went back. Whoever marks a team without a connection hears it once, not for each player. */
export function tellRefusedMark(failure: unknown): void {
  if (told) return;
  told = true;
  const onClose = () => {
    told = false;
  };
  const { t } = translator;
  Alert.alert(t('errors.updateFailedTitle'), apiErrorText(failure, t), [{ onPress: onClose }], {
    onDismiss: onClose,
  });
}
