import { useEffect, useRef } from 'react';

import type { Question } from '@/core/questions';
import { translator } from '@/i18n/translator';
import { isRaised, raise } from '@/ui/alerts/queue';

/** While somebody is led out who has said that what is still being saved may be left. */
let mayLeaveSaving = false;

/**
 * Asks before something that has been entered is lost. A second tap on the way out asks nothing more, and what is being
 * saved is asked about once, also where a form and the app itself both would. Gives what takes the question back.
 */
export function askToDiscard(onDiscard: () => void, isSaving = false): (() => void) | undefined {
  if (isSaving && mayLeaveSaving) return void onDiscard();
  const { t } = translator;
  const title = t(isSaving ? 'form.savingTitle' : 'form.discardTitle');
  if (isRaised(title)) return;
  const discard = () => {
    mayLeaveSaving = isSaving;
    onDiscard();
    mayLeaveSaving = false;
  };
  return raise({
    title,
    message: t(isSaving ? 'form.savingBody' : 'form.discardBody'),
    buttons: [
      { text: t(isSaving ? 'form.wait' : 'form.keepEditing'), style: 'cancel' },
      { text: t(isSaving ? 'form.leave' : 'form.discard'), style: 'destructive', onPress: discard },
    ],
  });
}

/**
 * The same for a component. Its question goes when there is nothing left to ask, since what was being saved has been
 * stored or refused, or when the form that it belongs to has closed: `opening` tells the openings apart.
 */
export function useAskToDiscard(isSaving: boolean, opening = 0): Question {
  const takeBack = useRef<() => void>(undefined);
  useEffect(() => () => takeBack.current?.(), [isSaving, opening]);
  return (go) => {
    takeBack.current = askToDiscard(go, isSaving) ?? takeBack.current;
  };
}
