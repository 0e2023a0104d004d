import type { UseMutationResult } from '@tanstack/react-query';
import { useContext, useImperativeHandle } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useAskBeforeLeaving } from '@/shell/leaving';
import { useApiErrorText, useAskToDiscard, useFormSave, useFormValues } from '@/shell/uiKit';
import type { MergedAsOne } from '@/shell/uiKit';

import { EditorQuestion } from './EditableRows';

export interface Editing<Values extends object, Input> {
  /** What a new record starts from. */
  empty: Values;
  read: 'new' | (() => Promise<Values>);
  mergedAsOne?: MergedAsOne<Values>;
  /** Saves what has been entered. */
  write: UseMutationResult<unknown, Error, Input>;
  onClose: () => void;
}

/**
 * The entries of an editor that stands on the page, for as long as it does. It closes when they are saved and keeps
 * them when the club refuses; nobody leaves the page without a question while they would be lost.
 */
export function useEditor<Values extends object, Input>(editing: Editing<Values, Input>) {
  const { t } = useTranslation();
  const { empty, read, mergedAsOne, write, onClose } = editing;
  const form = useFormValues(true, empty, read, mergedAsOne);
  const saving = useFormSave(form, t('errors.saveFailedTitle'), onClose, { textOf: useApiErrorText() });
  const ask = useAskToDiscard(saving.isSaving);
  const question = form.isChanged() ? ask : undefined;
  useAskBeforeLeaving(question);
  useImperativeHandle(useContext(EditorQuestion), () => question);
  return { form, saving, save: (input: Input) => saving.send(write, input) };
}
