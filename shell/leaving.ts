import { router } from 'expo-router';
import { useEffect } from 'react';

import { useScreenInView } from '@/core/screenInView';
import { askBeforeClosing } from '@/platform/askBeforeClosing';
import { backOutOfApp, useHeldBack } from '@/platform/wayBack';

/** Puts it to the user, and goes on once that is settled. */
type Question = (leave: () => void) => void;

/** Several parts of a screen may have something to settle, one after the other. */
const questions: Question[] = [];

/** Whatever takes the user elsewhere goes through here: something may still have to be settled. */
export const leave = (go: () => void): void =>
  questions.reduce<() => void>((next, ask) => () => ask(next), go)();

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
