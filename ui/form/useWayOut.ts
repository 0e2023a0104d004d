import { useEffect, useEffectEvent } from 'react';

import type { Question } from '@/core/questions';
import { useQuestion } from '@/core/questions';
import { askBeforeClosing } from '@/platform/askBeforeClosing';

import { useAskToDiscard } from './askToDiscard';
import type { FormSave } from './useFormSave';
import type { Form } from './useFormValues';

/** Closes a form, after a question when that loses what has been entered. */
export function useWayOut(
  { open, isChanged }: Pick<Form, 'open' | 'isChanged'>,
  { isSaving, close }: Pick<FormSave, 'isSaving' | 'close'>,
): () => void {
  const ask = useAskToDiscard(isSaving, open, close);
  const leave: Question = (go) => {
    if (isChanged()) return ask(go);
    close();
    go();
  };
  useQuestion(open ? leave : undefined, true);
  const isUnsaved = useEffectEvent(isChanged);
  useEffect(() => (open ? askBeforeClosing(() => isUnsaved()) : undefined), [open]);
  return () => leave(() => {});
}
