import { createContext, use } from 'react';
import type { ReactNode } from 'react';

import { Sideways } from '@/ui/surface/Sideways';

export const InFilterLine = createContext(false);

/** All that narrows a list, in one row: what opens stands first, then the chips. */
export function FilterLine({ children }: { children: ReactNode }) {
  if (use(InFilterLine)) return children;
  return (
    <InFilterLine value={true}>
      <Sideways keyboardShouldPersistTaps="handled">{children}</Sideways>
    </InFilterLine>
  );
}
