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
function movePageBack() {
  // Whoever has enlarged the page moves it too.
  if (window.visualViewport && window.visualViewport.scale > 1.1) return;
  window.scrollTo(0, 0);
  // Android's browser does it for this one only.
  document.documentElement.scrollIntoView();
}

/** Whoever asks makes the room. */
export function useScreenSpace(): { height: number; keyboard: number } {
  const space = spaceAround(useWindowDimensions().height);
  const isCovered = space.keyboard > 0;
  useEffect(() => {
    if (!isCovered) return;
    movePageBack();
    window.visualViewport?.addEventListener('scroll', movePageBack);
    return () => {
      window.visualViewport?.removeEventListener('scroll', movePageBack);
    };
  }, [isCovered]);
  return space;
}
