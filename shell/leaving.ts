import { router } from 'expo-router';
import { useEffect } from 'react';

import { useScreenInView } from '@/core/screenInView';
import { queryClient } from '@/core/server/queryClient';
import { askBeforeClosing } from '@/platform/askBeforeClosing';
import { backOutOfApp, useHeldBack } from '@/platform/wayBack';
import { askToDiscard } from '@/ui/form/askToDiscard';
import { leaveForms } from '@/ui/form/useWayOut';

/** Puts it to the user, and goes on once that is settled. */
type Question = (leave: () => void) => void;

/** Several parts of a screen may have something to settle, one after the other. */
const questions: Question[] = [];

/** Whatever takes the user elsewhere goes through here: something may still have to be settled. */
export const leave = (go: () => void): void =>
  questions.reduce<() => void>((next, ask) => () => ask(next), go)();

const isWriting = () => queryClient.isMutating() > 0;

/** For what ends the app's work, such as a sign-out or a restart: what is entered or being saved ends with it. */
export const leaveApp = (go: () => void): void =>
  leaveForms(() =>
    leave(() => {
      if (isWriting()) askToDiscard(go, true);
      else go();
    }),
  );

/** A page that is closed or loaded anew takes along what it hasn't sent yet. */
export function useAskBeforeLosingWrites(): void {
  useEffect(() => {
    let stopAsking: (() => void) | undefined;
    const unwatch = queryClient.getMutationCache().subscribe(() => {
      if (isWriting() === Boolean(stopAsking)) return;
      stopAsking?.();
      stopAsking = isWriting() ? askBeforeClosing() : undefined;
    });
    return () => {
      unwatch();
      stopAsking?.();
    };
  }, []);
}

/** While its screen is in view, whoever wants to leave it is asked first. */
export function useAskBeforeLeaving(ask: Question | undefined): void {
  const inView = useScreenInView();
  useHeldBack(ask !== undefined, () => leave(() => (router.canGoBack() ? router.back() : backOutOfApp())));
  useEffect(() => {
    if (!inView || !ask) return;
    questions.push(ask);
    const closing = askBeforeClosing();
    return () => {
      questions.splice(questions.lastIndexOf(ask), 1);
      closing();
    };
  }, [inView, ask]);
}
