import { skipToken, useQuery } from '@tanstack/react-query';
import { useId, useState } from 'react';

import { afterChanges } from '@/core/server/changes';

import type { StoredRead } from './storedRead';

export interface Form<Values extends object = object> {
  open: boolean;
  /** Tells the openings of one form apart: what belongs to one must not reach the next. */
  opening: number;
  values: Values;
  /** What they were when the form had been filled. */
  start: Values;
  change: (changes: Partial<Values>) => void;
  /** Whether closing the form would lose something. */
  isChanged: () => boolean;
  /** The reading of what is stored. */
  stored: StoredRead;
  /** Nothing stored is written over. */
  isNew: boolean;
}

/**
 * The entries of a form, for `FormModal`. A record that is edited is read here, anew for each opening: what a list or
 * another screen has read may be old, and saving would write it back. No later answer replaces what is being typed.
 *
 * @param open Whether the form is open; it stays open while a picker covers it.
 * @param empty What the fields start from, unless something stored is edited.
 * @param read Asks the server for the record that is edited, and gives what the fields hold then; "new" where nothing
 * stored is written over.
 */
export function useFormValues<Values extends object>(
  open: boolean,
  empty: Values,
  read: 'new' | (() => Promise<Values>),
): Form<Values> {
  const reader = useId();
  const [form, setForm] = useState({ open: false, opening: 0, filled: true, start: empty, values: empty });
  const { data, error, refetch } = useQuery({
    queryKey: ['form', reader, form.opening],
    queryFn: read === 'new' ? skipToken : () => afterChanges(read),
    enabled: form.open && !form.filled,
    gcTime: 0,
  });

  if (open !== form.open) {
    // What a closing form held stays visible while it fades.
    setForm(
      open
        ? { open, opening: form.opening + 1, filled: read === 'new', start: empty, values: empty }
        : { ...form, open },
    );
  } else if (open && !form.filled && data) {
    setForm({ ...form, filled: true, start: data, values: data });
  }

  // Files may take their time to come from a picker, and belong to the opening for which they were picked.
  const change = (changes: Partial<Values>) =>
    setForm((current) =>
      current.opening === form.opening ? { ...current, values: { ...current.values, ...changes } } : current,
    );
  return {
    open,
    opening: form.opening,
    values: form.values,
    start: form.start,
    change,
    isChanged: () => JSON.stringify(form.values) !== JSON.stringify(form.start),
    stored: { data: form.filled || undefined, error, refetch },
    isNew: read === 'new',
  };
}
