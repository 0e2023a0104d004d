import { useState } from 'react';

/** A club's pictures without those that are gone from its server, so that nothing is laid out for them. */
export function useFound(pictures: readonly string[]) {
  const [gone, setGone] = useState<readonly string[]>([]);
  const found = pictures.filter((picture) => !gone.includes(picture));
  return [found, (picture: string) => setGone((before) => [...before, picture])] as const;
}
