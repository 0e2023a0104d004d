import { translator } from '@/i18n/translator';
import { isRaised, raise } from '@/ui/alerts/queue';

/**
 * Asks before something that has been entered is lost. A second tap on the way out asks nothing more. Gives what takes
 * the question back.
 */
export function askToDiscard(onDiscard: () => void, isSaving = false): (() => void) | undefined {
  const { t } = translator;
  const title = t(isSaving ? 'form.savingTitle' : 'form.discardTitle');
  if (isRaised(title)) return;
  return raise({
    title,
    message: t(isSaving ? 'form.savingBody' : 'form.discardBody'),
    buttons: [
      { text: t(isSaving ? 'form.wait' : 'form.keepEditing'), style: 'cancel' },
      { text: t(isSaving ? 'form.leave' : 'form.discard'), style: 'destructive', onPress: onDiscard },
    ],
  });
}
