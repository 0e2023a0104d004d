import { useWindowDimensions } from 'react-native';

/** A browser on a desk has no keyboard on its screen, and one on a phone tells when it comes. */
export const USUAL_KEYBOARD = 0;

// The toolbars of a phone's browser come and go too.
const LEAST_KEYBOARD = 120;

// Not in the hook, which would keep the page's height from one call to the next.
function spaceAround(seen: number) {
  const height = document.documentElement.clientHeight;
  const covered = height - seen;
  return { height, keyboard: covered > LEAST_KEYBOARD ? covered : 0 };
}

/** How far down the page one sees now. */
export const keyboardTop = () => {
  const { offsetTop = 0, height = Infinity } = window.visualViewport ?? {};
  return offsetTop + height;
};

export const useScreenSpace = (): { height: number; keyboard: number } =>
  spaceAround(useWindowDimensions().height);
