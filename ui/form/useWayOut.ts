import { useEffect, useRef } from 'react';

import { askToDiscard } from './askToDiscard';
import type { FormSave } from './useFormSave';
import type { Form } from './useFormValues';

/** Closes a form, after a question when that loses what has been entered. */
export function useWayOut(
  { open, opening, isChanged }: Pick<Form, 'open' | 'opening' | 'isChanged'>,
  { isSaving, close }: Pick<FormSave, 'isSaving' | 'close'>,
): () => void {
  const takeBack = useRef<() => void>(undefined);
  // Saved meanwhile: there is nothing left to ask.
  useEffect(() => () => takeBack.current?.(), [open, opening]);
  return () => {
    if (isChanged()) takeBack.current = askToDiscard(close, isSaving) ?? takeBack.current;
    else close();
  };
}
