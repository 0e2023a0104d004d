import type { View } from 'react-native';

import { createSight } from './sight';

const SCREEN = 800;

jest.useFakeTimers();

test('a list hears how near its rows are, but not while another screen lies over it', () => {
  let scrolled = 0;
  let isShown = true;
  const viewAt = (top: number) =>
    ({
      getBoundingClientRect: () =>
        isShown ? { top: top - scrolled, width: 390, height: 60 } : { top: 0, width: 0, height: 0 },
    }) as unknown as View;
  const sight = createSight();
  const tell = jest.fn();
  sight.begin(viewAt(0));
  const stop = sight.watch(viewAt(4 * SCREEN), tell);
  sight.scroller.onLayout({ nativeEvent: { layout: { height: SCREEN } } } as never);
  expect(tell).toHaveBeenLastCalledWith(3, 60);
  const scrollTo = (y: number) => {
    scrolled = y;
    sight.scroller.onScroll({ nativeEvent: { contentOffset: { y } } } as never);
  };
  scrollTo(3.5 * SCREEN);
  expect(tell).toHaveBeenLastCalledWith(0, 60);

  const calls = tell.mock.calls.length;
  isShown = false;
  sight.scroller.onContentSizeChange();
  isShown = true;
  stop();
  scrollTo(0);
  expect(tell).toHaveBeenCalledTimes(calls);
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
