import { useLayoutEffect } from 'react';
import type { RefObject } from 'react';
import UIManager from 'react-native-web/dist/exports/UIManager';

type OnLayout = (event: { nativeEvent: { layout: object; target: Element } }) => void;

const listeners = new WeakMap<Element, OnLayout>();
const observed = new WeakSet<Element>();
const sizes = new ResizeObserver((changes) => {
  for (const { target } of changes) {
    const tell = listeners.get(target);
    if (tell) {
      UIManager.measure(target, (x, y, width, height, left, top) =>
        tell({ nativeEvent: { layout: { x, y, width, height, left, top }, target } }),
      );
    } else {
      sizes.unobserve(target);
      observed.delete(target);
    }
  }
});

const nothing = () => undefined;
const NONE = [undefined];

/** Tells a view's `onLayout` of each new size. The many views that have none keep neither function nor list for it. */
export default function useElementLayout(host: RefObject<Element | null>, onLayout?: OnLayout | null): void {
  'use no memo';
  const listen = () => {
    const view = host.current;
    if (!view || !onLayout) return;
    listeners.set(view, onLayout);
    // Whoever is observed anew would be told a size that it knows.
    if (!observed.has(view)) sizes.observe(view);
    observed.add(view);
    return () => void listeners.delete(view);
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useLayoutEffect(onLayout ? listen : nothing, onLayout ? [onLayout] : NONE);
}
