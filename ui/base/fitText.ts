import type { RefObject } from 'react';
import type { Text } from 'react-native';

/** Phones shrink a text themselves. */
export function useFitText(_enabled: boolean, _minimum: number): RefObject<Text | null> | undefined {
  return undefined;
}
