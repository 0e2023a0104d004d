import type { View } from 'react-native';

import { createSight } from './sight';

const SCREEN = 800;
const ROW = 80;

test('of a long list only what may be near is measured, however far one scrolls', () => {
  jest.useFakeTimers();
  let scrolled = 0;
  let measured = 0;
  let isShown = true;
  const order: View[] = [];
  const row = () => {
    const view = {
      getBoundingClientRect: () => {
        measured++;
        return isShown ? { top: order.indexOf(view) * ROW - scrolled, height: ROW } : { top: 0, height: 0 };
      },
    } as unknown as View;
    return view;
  };
  const inSight = new Set<View>();
  const sight = createSight();
  const watch = (view: View) =>
    sight.watch(view, (away) => void (away === 0 ? inSight.add(view) : inSight.delete(view)));
  const seen = () => [...inSight].map((view) => order.indexOf(view)).sort((a, b) => a - b);
  const scrollTo = (y: number) => {
    scrolled = y;
    measured = 0;
    sight.scroller.onScroll({ nativeEvent: { contentOffset: { y } } } as never);
    return seen();
  };

  order.push(...Array.from({ length: 5000 }, row));
  sight.begin({
    getBoundingClientRect: () => (isShown ? { top: -scrolled, width: 390 } : { top: 0, width: 0 }),
  } as View);
  const stops = order.map(watch);
  sight.scroller.onLayout({ nativeEvent: { layout: { height: SCREEN } } } as never);
  expect(seen().at(-1)).toBe(10);

  for (const first of [20, 4900, 300]) {
    expect(scrollTo(first * ROW + 1)).toEqual(Array.from({ length: 11 }, (_, place) => first + place));
    expect(measured).toBeLessThan(200);
  }

  // Another screen comes over it, and a browser tells of the content first.
  const before = seen();
  isShown = false;
  sight.scroller.onContentSizeChange();
  expect(seen()).toEqual(before);
  isShown = true;

  // A row goes from the end, and another comes in the middle.
  stops.at(-1)?.();
  order.pop();
  order.splice(305, 0, row());
  watch(order[305] as View);
  sight.scroller.onContentSizeChange();
  expect(seen()).toContain(305);
  expect(scrollTo(4980 * ROW)).toContain(4985);
});

describe('what opens in a page', () => {
  const TAB_BAR = 100;
  let scrolled = 500;
  /** At a height of the content. */
  const viewAt = (top: number, height: number) =>
    ({ getBoundingClientRect: () => ({ top: top - scrolled, height }) }) as unknown as View;
  const open = () => {
    scrolled = 500;
    const sight = createSight();
    const scrollTo = jest.fn(({ y }: { y: number }) => {
      scrolled = y;
      sight.scroller.onScroll({ nativeEvent: { contentOffset: { y } } } as never);
    });
    sight.scroller.ref.current = { scrollTo, getNativeScrollRef: () => null } as never;
    sight.begin(viewAt(0, 0), TAB_BAR);
    sight.scroller.onScroll({ nativeEvent: { contentOffset: { y: scrolled } } } as never);
    sight.scroller.onLayout({ nativeEvent: { layout: { height: SCREEN } } } as never);
    return { sight, scrollTo };
  };

  test.each([
    ['stays where it is in sight', 700, 200, 500],
    ['comes up from under the tab bar', 1150, 90, 548],
    ['begins at the top if it is higher than the screen', 900, 2000, 892],
    ['comes back if another row, folded at the same time, has drawn it up', 300, 200, 292],
  ])('%s', (_, top, height, offset) => {
    const { sight } = open();
    sight.bringIn(viewAt(0, 10), false, true);
    sight.bringIn(viewAt(top, height), true, true);
    sight.bringIn(viewAt(0, 10), false, true);
    jest.runAllTimers();
    expect(scrolled).toBe(offset);
  });

  test('is followed while it grows, until the user scrolls on', () => {
    const { sight, scrollTo } = open();
    const row = { top: 1100, height: 50 };
    const view = { getBoundingClientRect: () => ({ ...row, top: row.top - scrolled }) } as unknown as View;
    sight.bringIn(view, true, true);
    jest.runAllTimers();
    row.height = 300;
    sight.keepIn(view);
    expect(scrolled).toBe(1100 + 300 + 8 - (SCREEN - TAB_BAR));

    scrollTo({ y: 200 });
    row.height = 400;
    sight.keepIn(view);
    expect(scrolled).toBe(200);
  });
});
