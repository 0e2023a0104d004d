import { createContext, use } from 'react';
import type { ComponentProps } from 'react';

import { Sideways } from '@/ui/surface/Sideways';

export const InFilterLine = createContext(false);

/** All that narrows a list, in one row: what opens stands first, then the chips. */
export function FilterLine({ place, children }: Pick<ComponentProps<typeof Sideways>, 'place' | 'children'>) {
  if (use(InFilterLine)) return children;
  return (
    <InFilterLine value={true}>
      <Sideways place={place} keyboardShouldPersistTaps="handled">
        {children}
      </Sideways>
    </InFilterLine>
  );
}
