import { useEffect, useEffectEvent, useRef } from 'react';

import { askToDiscard } from './askToDiscard';
import type { FormSave } from './useFormSave';
import type { Form } from './useFormValues';

/** Closes a form and goes on. */
type WayOut = (then: () => void) => void;

const openForms: WayOut[] = [];

/** For whoever is led elsewhere past an open form, by a notification: first its entries are asked about. */
export const leaveForms = (go: () => void): void =>
  openForms.reduce<() => void>((next, wayOut) => () => wayOut(next), go)();

/** Closes a form, after a question when that loses what has been entered. */
export function useWayOut(
  { open, opening, isChanged }: Pick<Form, 'open' | 'opening' | 'isChanged'>,
  { isSaving, close }: Pick<FormSave, 'isSaving' | 'close'>,
): () => void {
  const takeBack = useRef<() => void>(undefined);
  // Saved meanwhile: there is nothing left to ask.
  useEffect(() => () => takeBack.current?.(), [open, opening]);
  const leave: WayOut = (then) => {
    const go = () => {
      close();
      then();
    };
    if (isChanged()) takeBack.current = askToDiscard(go, isSaving) ?? takeBack.current;
    else go();
  };

  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!open) return;
    const wayOut: WayOut = (then) => leaveNow(then);
    openForms.push(wayOut);
    return () => void openForms.splice(openForms.indexOf(wayOut), 1);
  }, [open]);
  return () => leave(() => {});
}
