import { createContext } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';

import { keyboardTop } from '@/ui/form/select/screenSpace';

/** Gets how many screens away from being seen a view is, 0 while some of it is in sight, and how high it is. */
type Watcher = (away: number, height: number) => void;

/** In screens. Who is further away than this hears so once, and then nothing before it comes near again. */
const NEAR = 3;

/** Stays free around what is brought into sight. */
const GAP = 8;

/** Who is further away from there has scrolled on. A browser moves a little by itself. */
const NUDGE = 40;

/** What a scrolling view knows of the views inside it, for those that draw or read only what is near. */
export function createSight() {
  const watched = new Map<View, Watcher>();
  const added = new Set<View>();
  /** The others, from top to bottom. */
  let order: View[] = [];
  let near = new Set<View>();
  const scrolling: { current: Pick<ScrollView, 'scrollTo' | 'getNativeScrollRef'> | null } = {
    current: null,
  };
  let origin: View | null = null;
  let scrolled = 0;
  let height = 0;
  let lookedAt = 0;
  /** Where on the screen it begins. */
  let top = 0;
  /** What the content keeps free below itself: there a tab bar may lie over it. */
  let room = 0;
  let wanted: { view: View; opens: boolean; animated: boolean } | null = null;
  /** What was brought into sight last, and the offsets between which the way there lay. */
  let shown: { view: View; animated: boolean; way: [number, number] } | null = null;

  /** How many of them begin above a height on the screen. */
  const countAbove = (y: number) => {
    let [from, to] = [0, order.length];
    while (from < to) {
      const middle = (from + to) >> 1;
      if ((order[middle]?.getBoundingClientRect().top ?? 0) > y) to = middle;
      else from = middle + 1;
    }
    return from;
  };

  /** Tells a view where it is, and us whether that is near. */
  const visit = (view: View | undefined, place = view?.getBoundingClientRect()) => {
    const tell = view && watched.get(view);
    if (!tell || !place) return false;
    const away = Math.max(0, place.top - top - height, top - place.top - place.height) / height;
    if (away < NEAR) near.add(view);
    tell(away, place.height);
    return away < NEAR;
  };

  const takeIn = () => {
    order = order.filter((view) => watched.has(view) && !added.has(view));
    let last = order.at(-1)?.getBoundingClientRect().top ?? -Infinity;
    for (const view of added) {
      const place = view.getBoundingClientRect();
      order.splice(place.top < last ? countAbove(place.top) : order.length, 0, view);
      last = Math.max(last, place.top);
      visit(view, place);
    }
    added.clear();
  };

  /** A phone takes its time to measure a view, so in a long list only those are measured that may be near. */
  const look = () => {
    lookedAt = scrolled;
    if (!origin || height === 0) return;
    const start = origin.getBoundingClientRect();
    // What isn't shown has no size and lies nowhere: all its rows would seem to be in sight.
    if (start.width === 0) return;
    top = start.top + scrolled;
    const before = near;
    near = new Set();
    if (added.size > 0 || order.length !== watched.size) takeIn();
    const first = countAbove(top);
    for (let at = first; visit(order[at]); at++);
    for (let at = first - 1; visit(order[at]); at--);
    for (const view of before) if (!near.has(view)) visit(view);
  };

  /** With the next frame, whose layout is needed anyway. */
  let due = 0;
  const lookSoon = () => {
    due ||= requestAnimationFrame(() => {
      due = 0;
      look();
    });
  };

  /**
   * As far as it takes to see all of it, or its beginning where there isn't that much room. Without opening anything
   * only back to what has been scrolled past.
   */
  const show = (view: View, opens: boolean, animated: boolean) => {
    if (!origin) return;
    // Measured, since it may still be on its way to somewhere.
    const start = scrolling.current?.getNativeScrollRef?.()?.getBoundingClientRect().top ?? top;
    const from = start - origin.getBoundingClientRect().top;
    const end = Math.min(start + height - room, keyboardTop());
    const place = view.getBoundingClientRect();
    const hidden = opens ? Math.max(0, place.top + place.height + GAP - end) : 0;
    const to = Math.max(0, from + Math.min(hidden, place.top - GAP - start));
    shown = opens ? { view, animated, way: [Math.min(from, to) - NUDGE, Math.max(from, to) + NUDGE] } : null;
    if (to !== from) scrolling.current?.scrollTo({ y: to, animated });
  };

  return {
    /** Stands where the content begins, and is as wide. */
    begin: (view: View | null, free = 0) => {
      origin = view;
      room = free;
    },
    /** After a tap that has opened or closed something. Where one thing takes the place of another, that one counts. */
    bringIn: (view: View, opens: boolean, animated: boolean) => {
      if (wanted?.opens && !opens) return;
      if (!wanted) {
        requestAnimationFrame(() => {
          if (wanted) show(wanted.view, wanted.opens, wanted.animated);
          wanted = null;
        });
      }
      wanted = { view, opens, animated };
    },
    /** Once more, when it has grown, unless the user has scrolled on. */
    keepIn: (view: View) => {
      if (shown?.view === view) show(view, true, shown.animated);
    },
    watch: (view: View, tell: Watcher) => {
      watched.set(view, tell);
      added.add(view);
      lookSoon();
      return () => {
        watched.delete(view);
        added.delete(view);
      };
    },
    /** Goes back to a view that has been scrolled past. */
    backTo: (view: View) => show(view, false, false),
    scroller: {
      ref: scrolling,
      scrollEventThrottle: 50,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        scrolled = nativeEvent.contentOffset.y;
        if (shown && (scrolled < shown.way[0] || scrolled > shown.way[1])) shown = null;
        if (Math.abs(scrolled - lookedAt) > height / 8) look();
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height = nativeEvent.layout.height;
        look();
        if (shown) show(shown.view, true, shown.animated);
      },
      onContentSizeChange: look,
    },
  };
}

export const SightContext = createContext<ReturnType<typeof createSight> | null>(null);
