import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { Text } from 'react-native';

interface Place {
  parent: Element;
  minimum: number;
}

const lines = new Map<HTMLElement, Place>();

const words = document.createRange();

/** How much of its words a line has room for. Measured in parts of a pixel: the least that is missing costs it letters. */
function roomIn(line: HTMLElement) {
  words.selectNodeContents(line);
  return line.getBoundingClientRect().width / words.getBoundingClientRect().width;
}

/** All of them at once: neighbours share their room, and one that is small already would leave too much to the next. */
function fit() {
  const all = [...lines];
  for (const [{ style }] of all) Object.assign(style, { zoom: '1', lineHeight: '' });
  const sizes = all.map(([line]) => [roomIn(line), line.clientHeight] as const);
  all.forEach(([{ style }, { minimum }], index) => {
    const [room = 1, height = 0] = sizes[index] ?? [];
    if (!(room < 1)) return;
    // Letters don't shrink quite as evenly as their size.
    const zoom = Math.max(minimum, room * 0.97);
    // The line stays as high as it was, so that what stands under it is level with its neighbours.
    Object.assign(style, { zoom, lineHeight: `${height / zoom}px` });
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
