import { useEffect, useLayoutEffect, useRef } from 'react';

import type { Question } from '@/core/questions';
import { translator } from '@/i18n/translator';
import { isRaised, raise } from '@/ui/alerts/queue';

/** The question after which somebody is being led out right now, having agreed to lose the entries. */
let agreedTo: string | undefined;

/**
 * Asks before something that has been entered is lost. A second tap on the way out asks nothing more, and who is led out
 * is asked once, also where a form and its screen or the app itself both would. Gives what takes the question back.
 */
export function askToDiscard(onDiscard: () => void, isSaving = false): (() => boolean) | undefined {
  const { t } = translator;
  const title = t(isSaving ? 'form.savingTitle' : 'form.discardTitle');
  if (agreedTo === title) return void onDiscard();
  if (isRaised(title)) return;
  const discard = () => {
    agreedTo = title;
    onDiscard();
    agreedTo = undefined;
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
 * The same for a component. The question goes with what it is about: once that is stored, what was asked for goes on,
 * after a refusal the user stays.
 *
 * @param hasEntries Whether there is something to lose.
 * @param forget Gives it up, before the user is led out.
 */
export function useAskToDiscard(isSaving: boolean, hasEntries = true, forget = () => {}): Question {
  const asked = useRef<{ takeBack: () => boolean; go: () => void }>(undefined);
  const hasEntriesNow = useRef(false);
  useLayoutEffect(() => {
    hasEntriesNow.current = hasEntries;
    return () => {
      hasEntriesNow.current = false;
    };
  }, [hasEntries]);
  useEffect(
    () => () => {
      const question = asked.current;
      asked.current = undefined;
      // Later: other parts of the screen may still be going.
      if (question?.takeBack() && isSaving && !hasEntriesNow.current) queueMicrotask(question.go);
    },
    [isSaving, hasEntries],
  );
  return (go) => {
    const discard = () => {
      forget();
      go();
    };
    const takeBack = askToDiscard(discard, isSaving);
    if (takeBack) asked.current = { takeBack, go };
  };
}
