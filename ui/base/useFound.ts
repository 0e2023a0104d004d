import { useState } from 'react';

import { useScreenInView } from '@/core/screenInView';

/**
 * A club's pictures without those that are gone from its server, so that nothing is laid out for them. Whoever comes
 * back to the screen sees them again, where only the connection had failed.
 */
export function useFound(pictures: readonly string[]) {
  const inView = useScreenInView();
  const [missed, setMissed] = useState({ inView, gone: [] as readonly string[] });
  if (missed.inView !== inView) setMissed({ inView, gone: inView ? [] : missed.gone });
  const found = pictures.filter((picture) => !missed.gone.includes(picture));
  const miss = (picture: string) => setMissed(({ gone }) => ({ inView, gone: [...gone, picture] }));
  return [found, miss] as const;
}
