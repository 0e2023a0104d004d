import { useLayoutEffect, useRef, useState } from 'react';

import { isAborted } from '@/core/abort';
import { asChange } from '@/core/server/changes';
import { translator } from '@/i18n/translator';
import { failureMessage } from '@/ui/state/apiErrorText';
import { tellFailure } from '@/ui/state/tellFailure';

import type { Form } from './useFormValues';

/** What `useWrite` gives. */
interface Write<Input, Answer> {
  mutateAsync: (input: Input) => Promise<Answer>;
  running?: (input: Input) => Promise<Answer> | undefined;
}

interface Options {
  /** The words for a refusal, where the club's own don't do. */
  textOf?: (failure: Error) => string;
  /** The form tells itself why it couldn't be saved, above its buttons; "too" beside the dialog that says so. */
  tellsInForm?: boolean | 'too';
  /** What follows a success is told also to who has closed the form meanwhile. */
  tellsWhenClosed?: boolean;
}

export interface FormSave {
  isSaving: boolean;
  /** Why the last try came to nothing, for the form to tell. */
  failure?: string;
  close: () => void;
  /**
   * What follows happens only while the form that was sent is the one on the screen. `onSaved` runs once it has closed,
   * and in any case if the form `tellsWhenClosed`; it hears whether its user was still there. `onRefused` gives true for
   * a refusal that it has dealt with itself, such as one that is a question.
   */
  send: <Input, Answer>(
    write: Write<Input, Answer>,
    input: Input,
    onSaved?: (answer: Answer, isHere: boolean) => void,
    onRefused?: (failure: Error) => boolean | void,
  ) => void;
}

const plainText = (failure: Error) => failureMessage(failure, translator.t);

/**
 * The saving of a form, which closes when it is done and keeps its entries when it fails. It belongs to the opening
 * that was sent: whoever has closed that and opened the form again is left alone by its end, and only hears of a
 * failure.
 */
export function useFormSave(
  { open, opening, isNew, stored }: Pick<Form, 'open' | 'opening' | 'isNew' | 'stored'>,
  failTitle: string,
  onClose: () => void,
  { textOf = plainText, tellsInForm = false, tellsWhenClosed = false }: Options = {},
): FormSave {
  const [last, setLast] = useState<{ opening: string; failure?: Error }>();
  const mine = last?.opening === opening ? last : undefined;
  const shown = useRef('');
  useLayoutEffect(() => {
    shown.current = open ? opening : '';
    return () => {
      shown.current = '';
    };
  }, [open, opening]);

  const sending = useRef('');
  const send: FormSave['send'] = (write, input, onSaved, onRefused) => {
    if (sending.current === opening) return;
    sending.current = opening;
    const isShown = () => shown.current === opening;
    const end = (failure?: Error) => {
      if (sending.current === opening) sending.current = '';
      setLast((now) => (now?.opening === opening ? failure && { opening, failure } : now));
    };
    setLast({ opening });
    // An earlier opening may have sent the same, and tells itself of a failure.
    const earlier = write.running?.(input);
    const sent = earlier ?? write.mutateAsync(input);
    (isNew ? sent : asChange(sent)).then(
      (answer) => {
        end();
        const shows = isShown();
        if (shows) onClose();
        if (tellsWhenClosed ? !earlier : shows) onSaved?.(answer, shows);
      },
      (failure: Error) => {
        if (isAborted(failure)) return end();
        end(failure);
        // The club may have stored it though it failed. Read again, the form then sends what its user takes back.
        if (!isNew) stored.refetch();
        if (isShown() && (onRefused?.(failure) || tellsInForm === true)) return;
        if (!earlier) tellFailure(failTitle, failure, () => textOf(failure));
      },
    );
  };
  return {
    isSaving: mine !== undefined && !mine.failure,
    failure: tellsInForm && mine?.failure ? textOf(mine.failure) : undefined,
    close: onClose,
    send,
  };
}

/** For a form whose entries go to whoever opened it, not to the club. */
export const withoutSave = (onClose: () => void): Pick<FormSave, 'isSaving' | 'close'> => ({
  isSaving: false,
  close: onClose,
});
