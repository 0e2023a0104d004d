import { useState } from 'react';

import { useUnsaved } from '@/shell/unsaved';

/**
 * Changes that wait for a button on the screen itself. They lie over what is stored, so that no later answer touches
 * them, and whoever leaves with some is asked first.
 */
export function useDraft<Values extends object>(
  stored: Values,
  { isPending, variables = {} }: { isPending: boolean; variables?: object },
) {
  const [draft, setDraft] = useState<Partial<Values>>({});
  const namesOf = (changes: Partial<Values>) => Object.keys(changes) as (keyof Values)[];
  // What has been changed again since then stays.
  const drop = (changes: Partial<Values>) =>
    setDraft((now) => {
      const left = namesOf(now).filter((name) => now[name] !== changes[name]);
      return Object.fromEntries(left.map((name) => [name, now[name]])) as Partial<Values>;
    });
  /** What is put back is no change, unless another value is on its way: somebody else may store one meanwhile. */
  const changedIn = (changes: Partial<Values>) =>
    namesOf(changes).filter((name) => changes[name] !== stored[name] || (isPending && name in variables));
  const isChanged = changedIn(draft).length > 0;
  useUnsaved(isChanged, isPending, () => drop(draft));
  return {
    draft,
    isChanged,
    values: { ...stored, ...draft },
    change: (changes: Partial<Values>) =>
      setDraft((before) => {
        const now = { ...before, ...changes };
        return Object.fromEntries(changedIn(now).map((name) => [name, now[name]])) as Partial<Values>;
      }),
    /** For changes that have been saved. */
    drop,
  };
}
