import { translator } from '@/i18n/translator';
import { Alert, isRaised } from '@/ui/alerts/queue';

/** Asks before something that has been entered is lost. A second tap on the way out asks nothing more. */
export function askToDiscard(onDiscard: () => void): void {
  const { t } = translator;
  const title = t('form.discardTitle');
  if (isRaised(title)) return;
  Alert.alert(title, t('form.discardBody'), [
    { text: t('form.keepEditing'), style: 'cancel' },
    { text: t('form.discard'), style: 'destructive', onPress: onDiscard },
  ]);
}
