import { useState } from 'react';

import { useAskBeforeLeaving } from '@/shell/leaving';
import { askToDiscard } from '@/ui/form/askToDiscard';

/**
 * Changes that wait for a button on the screen itself. They lie over what is stored, so that no later answer touches
 * them, and whoever leaves with some is asked first.
 */
export function useDraft<Values extends object>(stored: Values) {
  const [draft, setDraft] = useState<Partial<Values>>({});
  const isChanged = (Object.keys(draft) as (keyof Values)[]).some((name) => draft[name] !== stored[name]);
  useAskBeforeLeaving(isChanged ? askToDiscard : undefined);
  return {
    draft,
    values: { ...stored, ...draft },
    change: (changes: Partial<Values>) => setDraft((before) => ({ ...before, ...changes })),
    forget: () => setDraft({}),
  };
}
