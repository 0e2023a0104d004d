import { useEffect } from 'react';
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

/** The browser doesn't know that there is room for the keyboard, and moves the page up to the field. */
function holdPage() {
  // Not in the hook, where all would share one listener: an open list that closes would take its form's along.
  const moveBack = () => {
    // Whoever has enlarged the page moves it too.
    if (window.visualViewport && window.visualViewport.scale > 1.1) return;
    // The first is enough for Safari. Chrome on Android moves the page back only with the second.
    window.scrollTo(0, 0);
    document.documentElement.scrollIntoView();
  };
  moveBack();
  window.visualViewport?.addEventListener('scroll', moveBack);
  return () => window.visualViewport?.removeEventListener('scroll', moveBack);
}

/** Whoever asks makes the room. */
export function useScreenSpace(): { height: number; keyboard: number } {
  const space = spaceAround(useWindowDimensions().height);
  const isCovered = space.keyboard > 0;
  useEffect(() => (isCovered ? holdPage() : undefined), [isCovered]);
  return space;
}
