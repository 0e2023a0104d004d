import { useState } from 'react';

import { useUnsaved } from '@/shell/unsaved';

/**
 * Changes that wait for a button on the screen itself. They lie over what is stored, so that no later answer touches
 * them, and whoever leaves with some is asked first.
 */
export function useDraft<Values extends object>(stored: Values, isSaving: boolean) {
  const [draft, setDraft] = useState<Partial<Values>>({});
  const namesOf = (changes: Partial<Values>) => Object.keys(changes) as (keyof Values)[];
  // What has been changed again since then stays.
  const drop = (changes: Partial<Values>) =>
    setDraft((now) => {
      const left = namesOf(now).filter((name) => now[name] !== changes[name]);
      return Object.fromEntries(left.map((name) => [name, now[name]])) as Partial<Values>;
    });
  const isChanged = namesOf(draft).some((name) => draft[name] !== stored[name]);
  useUnsaved(isChanged, isSaving, () => drop(draft));
  return {
    draft,
    isChanged,
    values: { ...stored, ...draft },
    /** What is put back is no change: somebody else may store another value meanwhile. */
    change: (changes: Partial<Values>) =>
      setDraft((before) => {
        const now = { ...before, ...changes };
        const left = namesOf(now).filter((name) => now[name] !== stored[name]);
        return Object.fromEntries(left.map((name) => [name, now[name]])) as Partial<Values>;
      }),
    /** For changes that have been saved. */
    drop,
  };
}
