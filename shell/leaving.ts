import { useEffect } from 'react';

import { useScreenInView } from '@/core/screenInView';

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
    return () => {
      if (question === ask) question = undefined;
    };
  }, [inView, ask]);
}
