import type { Question } from '@/core/questions';
import { useQuestion } from '@/core/questions';

import { useAskToDiscard } from './askToDiscard';
import type { FormSave } from './useFormSave';
import type { Form } from './useFormValues';

/** Closes a form, after a question when that loses what has been entered. */
export function useWayOut(
  { open, opening, isChanged }: Pick<Form, 'open' | 'opening' | 'isChanged'>,
  { isSaving, close }: Pick<FormSave, 'isSaving' | 'close'>,
): () => void {
  const ask = useAskToDiscard(isSaving, open ? opening : 0);
  const leave: Question = (then) => {
    const go = () => {
      close();
      then();
    };
    if (isChanged()) ask(go);
    else go();
  };
  useQuestion(open ? leave : undefined, true);
  return () => leave(() => {});
}
