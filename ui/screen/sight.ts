import { createContext } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';

import { changeGround } from '@/ui/base/strayTap';
import { keyboardTop } from '@/ui/form/select/screenSpace';

/** Gets how many screens away from being seen a view is, 0 while some of it is in sight, and how high it is. */
type Watcher = (away: number, height: number) => void;

/** Stays free around what is brought into sight. */
const GAP = 8;

/** Who is further away from there has scrolled on. A browser moves a little by itself. */
const NUDGE = 40;

/** What a scrolling view knows of the views inside it: scrolls to what opens, and tells lists what is near. */
export function createSight() {
  const watched = new Map<View, Watcher>();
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

  const look = () => {
    lookedAt = scrolled;
    if (!origin || height === 0) return;
    const start = origin.getBoundingClientRect();
    // What isn't shown has no size and lies nowhere: all of it would seem to be in sight.
    if (start.width === 0) return;
    top = start.top + scrolled;
    for (const [view, tell] of watched) {
      const place = view.getBoundingClientRect();
      tell(Math.max(0, place.top - top - height, top - place.top - place.height) / height, place.height);
    }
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
    if (to === from) return;
    // All of it moves on under the finger.
    changeGround();
    scrolling.current?.scrollTo({ y: to, animated });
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
      lookSoon();
      return () => {
        watched.delete(view);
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
