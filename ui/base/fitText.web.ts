import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { Text } from 'react-native';

interface Place {
  parent: Element;
  minimum: number;
}

const lines = new Map<HTMLElement, Place>();

/** All of them at once: neighbours share their room, and one that is small already would leave too much to the next. */
function fit() {
  const all = [...lines];
  for (const [line] of all) line.style.zoom = '1';
  const rooms = all.map(([line]) => line.clientWidth / line.scrollWidth);
  all.forEach(([line, { minimum }], index) => {
    const room = rooms[index] ?? 1;
    // Letters don't shrink quite as evenly as their size.
    if (room < 1) line.style.zoom = String(Math.max(minimum, room * 0.97));
  });
}

const observer = new ResizeObserver(fit);
// A face that comes after the first drawing has other widths, also where no place changes its size.
document.fonts.addEventListener('loadingdone', fit);

/** Shrinks a line that is too long for its place, which a browser doesn't do by itself. */
export function useFitText(enabled: boolean, minimum: number): RefObject<Text | null> | undefined {
  const text = useRef<Text>(null);
  // After every drawing, since any of them may have brought other words.
  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement | null;
    const parent = line?.parentElement;
    if (!enabled || !parent) return;
    lines.set(line, { parent, minimum });
    observer.observe(parent);
    return () => {
      lines.delete(line);
      if (![...lines.values()].some((other) => other.parent === parent)) observer.unobserve(parent);
    };
  });
  return enabled ? text : undefined;
}
