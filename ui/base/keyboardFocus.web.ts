import { useEffect, useLayoutEffect, useRef } from 'react';

// A dark ring would be lost at the edge of a dark button.
const ring = document.createElement('style');
ring.textContent = ':where(:focus-visible) { outline-offset: 2px }';
document.head.append(ring);

let last: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement && target !== document.body) last = target;
});

/**
 * Gives the keyboard's focus back to where it was, also if that button was switched off in the meantime. A browser
 * would forget it, and the form below would begin again at its first button, which closes it.
 */
export function useFocusReturn(open: boolean): void {
  const origin = useRef<HTMLElement>(undefined);
  // Before the dialog takes the focus.
  useLayoutEffect(() => {
    if (open) origin.current = last;
  }, [open]);
  useEffect(() => {
    if (!open) return;
    return () => {
      if (document.activeElement === document.body) origin.current?.focus();
    };
  }, [open]);
}
