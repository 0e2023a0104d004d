import type { UseMutationResult } from '@tanstack/react-query';

import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';
import { failureMessage } from '@/ui/state/apiErrorText';

/**
 * The saving of a form that closes when it is done and keeps its entries when it fails. Who closes it earlier still
 * hears of a failure, and the end of that save doesn't close what has been opened since.
 */
export function useFormSave<Variables, Answer>(
  { mutateAsync, isPending, reset }: UseMutationResult<Answer, Error, Variables>,
  failTitle: string,
  onClose: () => void,
  textOf: (failure: Error) => string = (failure) => failureMessage(failure, translator.t),
) {
  const close = () => {
    reset();
    onClose();
  };
  /** `onRefused` gives true for a refusal that it has dealt with itself, such as one that is a question. */
  const save = (
    variables: Variables,
    onSaved?: (answer: Answer) => void,
    onRefused?: (failure: Error) => boolean,
  ) => {
    mutateAsync(variables, { onSuccess: close }).then(onSaved, (failure: Error) => {
      if (!onRefused?.(failure)) Alert.alert(failTitle, textOf(failure));
    });
  };
  return { save, close, isSaving: isPending };
}
