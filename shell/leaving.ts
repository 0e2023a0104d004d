import { router } from 'expo-router';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { useScreenInView } from '@/core/screenInView';
import { askBeforeClosing } from '@/platform/askBeforeClosing';

/** Puts it to the user, and goes on once that is settled. */
type Question = (leave: () => void) => void;

/** Several parts of a screen may have something to settle; the last to come asks for all of them. */
const questions: Question[] = [];

/** Whatever takes the user elsewhere goes through here: something may still have to be settled. */
export function leave(go: () => void): void {
  const ask = questions.at(-1);
  if (ask) ask(go);
  else go();
}

/** While its screen is in view, whoever wants to leave it is asked first. */
export function useAskBeforeLeaving(ask: Question | undefined): void {
  const inView = useScreenInView();
  useEffect(() => {
    if (!inView || !ask) return;
    questions.push(ask);
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      ask(() => (router.canGoBack() ? router.back() : BackHandler.exitApp()));
      return true;
    });
    const closing = askBeforeClosing();
    return () => {
      questions.splice(questions.lastIndexOf(ask), 1);
      back.remove();
      closing();
    };
  }, [inView, ask]);
}
