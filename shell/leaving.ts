import { router } from 'expo-router';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { useScreenInView } from '@/core/screenInView';
import { askBeforeClosing } from '@/platform/askBeforeClosing';

/** Puts it to the user, and goes on once that is settled. */
type Question = (leave: () => void) => void;

let question: Question | undefined;

/** Whatever takes the user elsewhere goes through here: something may still have to be settled. */
export const leave = (go: () => void): void => (question ? question(go) : go());

/** While its screen is in view, whoever wants to leave it is asked first. */
export function useAskBeforeLeaving(ask: Question | undefined): void {
  const inView = useScreenInView();
  useEffect(() => {
    if (!inView || !ask) return;
    question = ask;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      ask(() => (router.canGoBack() ? router.back() : BackHandler.exitApp()));
      return true;
    });
    const closing = askBeforeClosing();
    return () => {
      if (question === ask) question = undefined;
      back.remove();
      closing();
    };
  }, [inView, ask]);
}
