import type { UseMutationResult } from '@tanstack/react-query';
import { useRef } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useApiErrorText } from '@/shell/uiKit';
import { useFormSave } from '@/ui/form/useFormSave';

/** The saving of a form that tells by itself why it failed. Who has closed it meanwhile hears of that in an alert. */
export function useFiling<Variables, Answer>(
  mutation: UseMutationResult<Answer, Error, Variables>,
  onClose: () => void,
) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const opening = useRef({});
  const endOpening = () => {
    opening.current = {};
    onClose();
  };
  const { save, close, isSaving } = useFormSave(mutation, t('errors.saveFailedTitle'), endOpening, errorText);
  return {
    save: (variables: Variables) => {
      const mine = opening.current;
      save(variables, undefined, () => opening.current === mine);
    },
    close,
    isSaving,
    failure: mutation.error ? errorText(mutation.error) : undefined,
  };
}
