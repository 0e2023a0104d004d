import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { Text } from 'react-native';

/** Shrinks a line that is too long for its place, which a browser doesn't do by itself. */
export function useFitText(enabled: boolean, minimum: number): RefObject<Text | null> | undefined {
  const text = useRef<Text>(null);
  // After every drawing, since any of them may have brought other words.
  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement | null;
    if (!enabled || !line?.parentElement) return;
    const fit = () => {
      line.style.zoom = '1';
      const room = line.clientWidth / line.scrollWidth;
      // Letters don't shrink quite as evenly as their size.
      if (room < 1) line.style.zoom = String(Math.max(minimum, room * 0.97));
    };
    const observer = new ResizeObserver(fit);
    observer.observe(line.parentElement);
    return () => observer.disconnect();
  });
  return enabled ? text : undefined;
}
