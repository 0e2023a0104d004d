import { useEffect } from 'react';
import type { RefObject } from 'react';
import * as responders from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem';

const ids = new WeakMap<Element, number>();
let count = 0;
const nextId = () => count++;

const nothing = () => undefined;
const NONE = [undefined];

/** Lets a view take part in gestures. The many that don't keep neither function nor list for it. */
export default function useResponderEvents(host: RefObject<Element | null>, handlers: object): void {
  'use no memo';
  const takesPart = Object.values(handlers).some(Boolean);
  const tookPart = host.current !== null && ids.has(host.current);
  const register = () => {
    const view = host.current;
    if (!view) return;
    const id = ids.get(view) ?? nextId();
    ids.set(view, id);
    responders.attachListeners();
    responders.addNode(id, view, handlers);
    return () => {
      // With other handlers it goes on with its gesture.
      if (!view.isConnected) responders.removeNode(id);
    };
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(takesPart || tookPart ? register : nothing, takesPart || tookPart ? [handlers] : NONE);
}
