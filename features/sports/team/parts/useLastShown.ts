import { useState } from 'react';

/** What a sheet is about, also while it closes. */
export function useLastShown<Shown>(shown: Shown | undefined): Shown | undefined {
  const [last, setLast] = useState(shown);
  if (shown !== undefined && shown !== last) setLast(shown);
  return shown ?? last;
}
