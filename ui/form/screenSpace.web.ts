import { useWindowDimensions } from 'react-native';

/** A browser on a desk has no keyboard on its screen, and one on a phone tells when it comes. */
export const USUAL_KEYBOARD = 0;

// The toolbars of a phone's browser come and go too.
const LEAST_KEYBOARD = 120;

export function useScreenSpace(): { height: number; keyboard: number } {
  const seen = useWindowDimensions().height;
  const height = document.documentElement.clientHeight;
  const covered = height - seen;
  return { height, keyboard: covered > LEAST_KEYBOARD ? covered : 0 };
}
