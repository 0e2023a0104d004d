import { createContext } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';

/** Gets how many screens away from being seen a view is, 0 while some of it is in sight, and how high it is. */
type Watcher = (away: number, height: number) => void;

/** What a scrolling view knows of the views inside it, for those that draw or read only what is near. */
export function createSight() {
  const watched = new Map<View, Watcher>();
  const scrolling: { current: Pick<ScrollView, 'scrollTo'> | null } = { current: null };
  let origin: View | null = null;
  let scrolled = 0;
  let height = 0;
  let lookedAt = 0;
  /** Where on the screen it begins. */
  let top = 0;

  const look = () => {
    lookedAt = scrolled;
    // A screen that isn't shown has no height.
    if (!origin || height === 0) return;
    top = origin.getBoundingClientRect().top + scrolled;
    for (const [view, tell] of [...watched]) {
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

  return {
    /** Stands where the content begins. */
    begin: (view: View | null) => {
      origin = view;
    },
    watch: (view: View, tell: Watcher) => {
      watched.set(view, tell);
      lookSoon();
      return () => void watched.delete(view);
    },
    /** Goes back to a view that has been scrolled past. */
    backTo: (view: View) => {
      if (!origin) return;
      const place = view.getBoundingClientRect().top;
      const offset = place - origin.getBoundingClientRect().top - 8;
      if (place < top) scrolling.current?.scrollTo({ y: Math.max(0, offset), animated: false });
    },
    scroller: {
      ref: scrolling,
      scrollEventThrottle: 50,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        scrolled = nativeEvent.contentOffset.y;
        if (Math.abs(scrolled - lookedAt) > height / 8) look();
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height = nativeEvent.layout.height;
        look();
      },
      onContentSizeChange: look,
    },
  };
}

export const SightContext = createContext<ReturnType<typeof createSight> | null>(null);
