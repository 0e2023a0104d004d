import { use, useEffect, useEffectEvent } from 'react';

import { AroundDialog } from '@/core/dialogPlaces';
import { useScreenInView } from '@/core/screenInView';

/** Puts it to the user, and goes on once that is settled. */
export type Question = (go: () => void) => void;

interface Asked {
  ask: Question;
  /** It lies over its screen, which can't be left past it. */
  isForm: boolean;
  inView: boolean;
  /** A dialog is drawn around. It goes with its screen, and what is entered in it is lost. */
  inLayer: boolean;
}

/** What would be lost on the way out, the uppermost last. */
const questions: Asked[] = [];

/** Several may have something to settle, one after the other, and some nothing any more when it is their turn. */
function settle(isDue: (asked: Asked) => boolean, go: () => void, settled: readonly Asked[] = []): void {
  const next = questions.findLast((asked) => isDue(asked) && !settled.includes(asked));
  if (next) next.ask(() => settle(isDue, go, [...settled, next]));
  else go();
}

/** Whatever takes the user elsewhere goes through here: something on the screen may still have to be settled. */
export const leave = (go: () => void): void => settle(({ isForm, inView }) => inView && !isForm, go);

/** For whoever is led elsewhere past an open form, by a notification: first its entries are asked about. */
export const leaveForms = (go: () => void): void => settle(({ isForm }) => isForm, go);

/** For what covers the screen: an open form waits beneath, but not inside another layer. */
export const leaveLayers = (go: () => void): void => settle(({ inLayer }) => inLayer, go);

/** For what takes away the screens below too. */
export const leaveAll = (go: () => void): void => settle(() => true, go);

export function useQuestion(ask: Question | undefined, isForm = false): void {
  const inView = useScreenInView();
  const inLayer = use(AroundDialog).dialog !== undefined;
  const askNow = useEffectEvent((go: () => void) => (ask ? ask(go) : go()));
  const isAsking = ask !== undefined;
  useEffect(() => {
    if (!isAsking) return;
    const asked = { ask: (go: () => void) => askNow(go), isForm, inView, inLayer };
    questions.push(asked);
    return () => void questions.splice(questions.indexOf(asked), 1);
  }, [isAsking, isForm, inView, inLayer]);
}
